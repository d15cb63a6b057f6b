import * as utilities from './utilities.ts';

const { getSavingsPercentage, getTooltipWidth, getValueAndCents, normalizeMonth } = utilities;

test.each([
  [100, 100, 100],
  [50, 100, 57.5],
  [-20, 100, 15],
  [0, 0, 15],
])('%d of at most %d is a bar of %d %%', (amount, most, height) => expect(getSavingsPercentage(amount, most)).toBe(height));

test.each([
  [13, 1],
  [12, 12],
  [0, 12],
  [-3, 9],
])('month %d is month %d', (month, normalized) => expect(normalizeMonth(month)).toBe(normalized));

test.each([
  [10, 81],
  [-10.5, 91],
  [1000, 101],
  [1000.01, 112],
])('the tooltip of %d is %d wide', (amount, width) => expect(getTooltipWidth(amount)).toBe(width));

test.each([
  [-1234.5, { value: '1.234', cents: ',50' }],
  [0, { value: '0', cents: '' }],
  [undefined, { value: '0', cents: '' }],
])('%p in two parts', (amount, parts) =>
  expect(getValueAndCents((value) => value.toLocaleString('pt-BR', { minimumFractionDigits: 2 }), amount)).toEqual(parts),
);
