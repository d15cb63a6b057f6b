/*
 * Checks the arithmetic that turns offsets into indexes and back, picks the items to draw, and
 * finds where to scroll.
 */
import { clampIndex, drawnRange, indexAt, offsetOf, offsetToShow, type ScrollState } from './listScrolling.ts';

/**
 * One step is 40 + 10 = 50, so four items fit into the viewport.
 */
const list = { count: 10, itemSize: 40, gap: 10, viewport: 200 };

test('indexes and offsets', () => {
  const gapped = { ...list, gap: 8 };
  // With a step of 48, offset 47 still belongs to item 0.
  expect([0, 47, 48].map((offset) => indexAt(offset, gapped))).toEqual([0, 0, 1]);
  // Offsets are held between 0 and the list's full length, 10 × 48 = 480.
  expect([-1, 3, 99].map((index) => offsetOf(index, gapped))).toEqual([0, 144, 480]);
  expect([-1, 3, 99].map((index) => clampIndex(index, gapped))).toEqual([0, 3, 9]);
});

// At offset 100 items 2 to 5 are in sight. Travelling forward adds one before and four after,
// which gives 1 to 9.
test.each<[string, Partial<ScrollState>, number, number]>([
  ['at rest', {}, 0, 7],
  ['forward', { scrollOffset: 100, isScrolling: true }, 1, 9],
  ['backward', { scrollOffset: 100, isScrolling: true, scrollDirection: 'backward' }, 0, 6],
])('the range drawn %s', (_, state, first, last) => {
  const range = drawnRange({ scrollOffset: 0, isScrolling: false, scrollDirection: 'forward', ...state }, list);
  expect([range[0], range.at(-1), range.length]).toEqual([first, last, last - first + 1]);
});

test('an empty list draws nothing', () => {
  expect(drawnRange({ scrollOffset: 0, isScrolling: false, scrollDirection: 'forward' }, { ...list, count: 0 })).toEqual([]);
});

// Scrolled to 100, the list shows 100 to 300. Item 8 starts at 400 and ends at 440, so 240 just
// brings its end into view.
test.each([
  ['seen', { index: 3, scrollMode: 'if-needed' }, undefined],
  ['above', { index: 1, scrollMode: 'if-needed' }, 50],
  ['below', { index: 8, scrollMode: 'if-needed' }, 240],
  ['to the start', { index: 3 }, 150],
  ['to the middle', { index: 0, center: true }, -80],
])('an item %s', (_, target, offset) => expect(offsetToShow(target, 100, list)).toBe(offset));
