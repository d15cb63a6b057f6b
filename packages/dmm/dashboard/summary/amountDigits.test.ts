/*
 * Pins the limit between one line and two, where each text of a split amount ends, and where the
 * minus sign goes.
 */
import { needsTwoLines, splitAmount } from './amountDigits.ts';

test('an amount of a thousand millions needs a second line', () => {
  expect([999_999_999.99, 1_000_000_000].map(needsTwoLines)).toEqual([false, true]);
});

test.each([
  [1_234_567_890.12, '1.234.567', '89', 0.12],
  [1_000_000_000, '1.000.000', '00', 0],
  [12_345_678_901.5, '12.345.67', '8.90', 1.5],
  [-1_234_567_890.12, '-1.234.567', '89', 0.12],
])('%d on two lines', (amount, first, second, rest) => {
  // Taking the remainder leaves a floating-point error, so the cents are compared loosely.
  expect(splitAmount(amount)).toEqual({ first, second, rest: expect.closeTo(rest) });
});
