import { disassembleFloatValue, getSign } from './disassembleFloatValue.ts';
import { formatPortugueseCurrency, toCurrency } from './toCurrency.ts';

const config = { mode: 'locale', locale: 'pt-BR' } as const;

test.each([
  [123.5, '123,50'],
  [9_999_999, '9.999.999,00'],
  [-9858.34, '-9.858,34'],
  [-0.001, '-0,00'],
  [0.125, '0,13'],
  [1.005, '1,00'],
  [undefined, '—'],
  [Number.NaN, '—'],
])('%p in the currency locale', (floatValue, text) => expect(toCurrency({ floatValue, config })).toBe(text));

test.each([
  [5812, '5.812'],
  [2087.55, '2.088'],
  [-2.5, '-3'],
])('%p without decimals', (floatValue, text) => expect(toCurrency({ floatValue, hideDecimalScale: true, config })).toBe(text));

test.each([
  ['1.234,56', '1,234.56'],
  ['-12', '0.12'],
  ['', '0.00'],
])('the text "%s" is read as typed digits', (floatValue, text) => expect(toCurrency({ floatValue })).toBe(text));

test('separators of the caller’s own', () => {
  expect(toCurrency({ floatValue: 9_999_858.34, config: { decimalSeparator: ',', thousandSeparator: '.' } })).toBe('9.999.858,34');
  expect(formatPortugueseCurrency(9_999_999)).toBe('9 999 999,00');
  expect(formatPortugueseCurrency(-123.5, 0)).toBe('-124');
});

test.each([
  [{ floatValue: 1317.92 }, '1.317', '92'],
  [{ floatValue: -9858.34, signed: true }, '-9.858', '34'],
  [{ floatValue: -9858.34 }, '9.858', '34'],
  [{ floatValue: -0.001, signed: true }, '-0', '00'],
  [{ floatValue: 12, decimalScale: 3 }, '12', '000'],
  [{ floatValue: 12.5, decimalScale: 0 }, '13', ''],
  [{ floatValue: 1.999 }, '2', '00'],
  [{ floatValue: 0.000_000_1 }, '0', '00'],
])('the pieces of %j belong to one amount', (options, formattedInteger, decimalValue) =>
  expect(disassembleFloatValue({ locale: 'pt-BR', ...options })).toEqual({ formattedInteger, decimalSeparator: ',', decimalValue }),
);

test('only amounts above and below zero have a sign', () => {
  expect([3, -3, 0, -0, Number.NaN, undefined].map(getSign)).toEqual(['+', '-', '', '', '', '']);
});
