import { getCollapsedTags } from './getCollapsedTags.ts';

test.each([
  [8, 'ten charac', 6],
  [5, 'ten charac', 5],
  [20, 'abc', 20],
])('of %i tags "%s", %i fit', (count, name, fitting) => {
  const tags = Array.from({ length: count }, (_, index) => ({ id: String(index), name }));
  expect(getCollapsedTags(tags, 336)).toEqual(tags.slice(0, fitting));
});
