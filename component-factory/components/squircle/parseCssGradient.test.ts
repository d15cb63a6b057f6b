import { parseCssGradient } from './parseCssGradient.ts';

test.each([
  ['linear-gradient(90deg, #FFF 0%, rgba(0, 0, 0, 0.5) 100%)', ['#FFF', 'rgba(0, 0, 0, 0.5)'], [0, 0.5, 1, 0.5]],
  ['linear-gradient(red, transparent, blue)', ['red', 'transparent', 'blue'], [0.5, 0, 0.5, 1]],
  ['linear-gradient(to top left, red, blue);', ['red', 'blue'], [1, 1, 0, 0]],
  ['linear-gradient(to right bottom, red, blue)', ['red', 'blue'], [0, 0, 1, 1]],
  ['linear-gradient(-0.125turn, red)', ['red'], [1, 1, 0, 0]],
])('%s', (text, colors, line) => {
  const { start, end, ...gradient } = parseCssGradient(text)!;
  expect(gradient.colors).toEqual(colors);
  [start.x, start.y, end.x, end.y].forEach((share, index) => expect(share).toBeCloseTo(line[index]!));
});

test.each(['#FFF', 'linear-gradient(45deg)', ''])('%j is no gradient', (text) => expect(parseCssGradient(text)).toBeUndefined());
