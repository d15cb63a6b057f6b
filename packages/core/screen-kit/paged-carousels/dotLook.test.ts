import { type DotLook, dotLook } from './dotLook.ts';

const LETTERS: Record<DotLook, string> = { ACTIVE: 'A', INACTIVE: 'i', MEDIUM: 'm', SMALL: 's' };

test.each([
  [2, 0, 'Ai'],
  [4, 3, 'iiiA'],
  [8, 0, 'Aiims'],
  [8, 2, 'iiAms'],
  [8, 3, 'miiAss'],
  [8, 5, 'ssmiiAms'],
  [8, 7, 'ssssmiiA'],
])('of %d pages, with page %d the current one, the dots are %s', (count, current, expected) => {
  const looks = Array.from({ length: count }, (_, dot) => dotLook(dot, current, count));
  expect(looks.flatMap((look) => (look ? LETTERS[look] : [])).join('')).toBe(expected);
});
