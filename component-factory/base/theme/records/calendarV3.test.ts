/*
 * Checks how the flags given to `calendarV3Day` combine into a range band, a fill and a text
 * colour. One look is built with a different colour for each role, `draw` reduces the nested
 * styles to three values, and each table row compares those with the expected ones.
 */
import { type CalendarDayFlags, calendarV3Day } from './calendarV3.ts';

const look = calendarV3Day({
  ink: 'color_01.400',
  labelWeight: 'strong',
  band: 'color_01.70',
  selected: { fill: 'color_02.100', ink: 'color_01.50' },
  today: { sx: { bg: 'color_01.80' } },
  previous: { styles: { borderStyle: 'dashed' } },
  touched: { backgroundColor: 'red' },
});

const draw = (flags: CalendarDayFlags) => {
  const { rangeLayer, container } = look.stateFlagsStyles(flags).wrapper.children;
  // An offset exists only on a pinned side, so a day inside a range has neither and reads as
  // 'whole'.
  const { left, right } = rangeLayer.sx;
  // The display test has to come first: in a range of one day both offsets are 0, yet the layer is
  // hidden and must read as 'none'.
  return {
    band: rangeLayer.styles.display === 'none' ? 'none' : left === 0 ? 'left half' : right === 0 ? 'right half' : 'whole',
    fill: container.sx.bg,
    ink: container.children.label.color,
  };
};

const plain = { fill: undefined, ink: 'color_01.400' } as const;
const filled = { fill: 'color_02.100', ink: 'color_01.50' } as const;

it.each<[string, CalendarDayFlags, ReturnType<typeof draw>]>([
  ['an ordinary day', {}, { ...plain, band: 'none' }],
  ['the first day of a range', { isStart: true, isSelected: true }, { ...filled, band: 'right half' }],
  ['a day inside a range', { isBetween: true }, { ...plain, band: 'whole' }],
  ['the last day of a range', { isEnd: true }, { ...filled, band: 'left half' }],
  ['a range of one day', { isStart: true, isEnd: true }, { ...filled, band: 'none' }],
  ['today', { isToday: true }, { ...plain, fill: 'color_01.80', band: 'none' }],
  ['a range that ends today', { isEnd: true, isToday: true }, { ...filled, band: 'left half' }],
  ['a chosen day that is disabled', { isSelected: true, isDisabled: true }, { ...filled, ink: 'color_01.90', band: 'none' }],
])('draws %s', (_, flags, expected) => {
  expect(draw(flags)).toEqual(expected);
});
