import { computeDotsLayout } from './computeDotsLayout.ts';

const measures = { size: 10, spaceBetweenDots: 4, defaultOpacity: 0.5, selectedOpacity: 1, iconScale: 1.5 };
const wide = { ...measures, sideDotsCount: 3, middleDotsCount: 3 };
const narrow = { ...measures, sideDotsCount: 1, middleDotsCount: 2 };

/** The sizes, those of placeholders in brackets, after each step of a walk through the items. */
const walk = (base: typeof wide, steps: readonly (readonly [numberOfDots: number, selectedIndex: number])[]) => {
  let first = 0;
  return steps.map(([numberOfDots, selectedIndex]) => {
    const layout = computeDotsLayout({ numberOfDots, selectedIndex, first, base });
    first = layout.first;
    return `${layout.dots.map(({ size, hidden }) => (hidden ? `(${size})` : size)).join(' ')} @${layout.selected} ${layout.width}`;
  });
};

test('the full-size dots follow the selection only past their edge', () => {
  expect(
    walk(wide, [
      [10, 0],
      [10, 2],
      [10, 3],
      [10, 9],
      [10, 8],
    ]),
  ).toEqual([
    '(3) (5) (8) 10 10 10 8 5 3 0 0 0 0 (0) (0) (0) @3 122',
    '(3) (5) (8) 10 10 10 8 5 3 0 0 0 0 (0) (0) (0) @5 122',
    '(0) (3) (5) 8 10 10 10 8 5 3 0 0 0 (0) (0) (0) @6 122',
    '(0) (0) (0) 0 0 0 0 3 5 8 10 10 10 (8) (5) (3) @12 122',
    '(0) (0) (0) 0 0 0 0 3 5 8 10 10 10 (8) (5) (3) @11 122',
  ]);
});

test('they stay within the items when those become fewer, and none is no fault', () => {
  expect(
    walk(narrow, [
      [10, 12],
      [3, 12],
      [1, 0],
      [0, 0],
    ]),
  ).toEqual(['(0) 0 0 0 0 0 0 0 5 10 10 (5) @10 52', '(0) 5 10 10 (5) @3 52', '(5) 10 (5) @1 38', '(5) (5) @1 24']);
});
