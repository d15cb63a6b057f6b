/*
 * Checks the shades made from a base colour and the replacing of a colour's opacity.
 */
import { colorWithAlpha, paletteGenerator } from './colors.ts';

/**
 * Up to 100 a level is the base's percentage over white; above it, the excess counts in
 * thousandths towards black, so 800 keeps 30 percent of each channel.
 */
const shades = paletteGenerator({
  50: '10',
  60: '20',
  70: '40',
  80: '60',
  90: '80',
  100: '100',
  200: '200',
  300: '400',
  400: '600',
  500: '800',
});

test('a base colour gives its tints over white and its shades over black', () => {
  expect(shades('#A03497')).toEqual({
    50: '#F6EBF5',
    60: '#ECD6EA',
    70: '#D9AED5',
    80: '#C685C1',
    90: '#B35DAC',
    100: '#A03497',
    200: '#902F88',
    300: '#70246A',
    400: '#501A4C',
    500: '#30102D',
  });
});

// Covers a short hex, an opacity cut to 1, an own opacity that gives way, and a text that does not
// parse.
test.each([
  ['#FF0000', 0.5, 'rgba(255, 0, 0, 0.5)'],
  ['#f00', 2, 'rgba(255, 0, 0, 1)'],
  ['#FF000080', 0.1, 'rgba(255, 0, 0, 0.1)'],
  ['rgb(1 2 3 / 20%)', 0.3, 'rgba(1, 2, 3, 0.3)'],
  ['transparent', 0.3, 'transparent'],
])('%s with an opacity of %d', (color, alpha, expected) => {
  expect(colorWithAlpha(color, alpha)).toBe(expected);
});
