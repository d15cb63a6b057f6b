import { Animations } from './Animations.ts';

/** A player starts again with every new document. */
test.each(Object.entries(Animations))('%s answers the same document each time', (_, getAnimation) => {
  expect(getAnimation()).toBe(getAnimation());
});
