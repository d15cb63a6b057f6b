import { convertCurrencyToValue } from './convertCurrencyToValue.ts';
import { formatAccountNumber } from './formatAccountNumber.ts';

test.each([
  ['1.234,50', 1234.5],
  ['1,234.50 EUR', 1234.5],
  ['12.5', 12.5],
  ['12,5', 12.5],
  ['1.234', 1234],
  ['0.125', 0.125],
  ['€ 1 234 567', 1234567],
  ['1.234.567', 1234567],
  ['-0,99 €', -0.99],
  ['12,50 eur.', 12.5],
  ['0', 0],
  [12.345, 12.345],
  ['', undefined],
  ['EUR', undefined],
  ['-36,77EUR', -36.77],
  ['1,234', 1234],
  ['3 x 12,50', undefined],
  [undefined, undefined],
])('the amount in %j is %s', (text, value) => expect(convertCurrencyToValue(text)).toBe(value));

test.each([
  ['PT50045100012087331001414', 'PT50 0451 0001 2087 3310 0141 4'],
  ['0451 2087 3310', '0451 2087 3310'],
  ['', undefined],
  [undefined, undefined],
])('the account %j shows as %j', (number, shown) => expect(formatAccountNumber(number)).toBe(shown));
