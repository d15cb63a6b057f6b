import { findAmountMatches } from './findAmountMatches.ts';
import { findTextMatches } from './findTextMatches.ts';
import type { TextPart } from './TextPart.ts';

/** Matches in brackets. */
const write = (parts: TextPart[] = []) =>
  parts
    .map(({ text, isMatch }) => (isMatch ? `[${text}]` : text))
    .join('')
    .replaceAll('][', '');

test.each([
  ['Supermarket', 'MARK', 'Super[mark]et'],
  ['Farmácia Central', 'farmacia', '[Farmácia] Central'],
  ['  Cafe\u0301 da Praça', 'cafe', '  [Cafe\u0301] da Praça'],
  ['aaaa', 'aaa', '[aaa]a'],
  ['A <b> & Co.', '. ', 'A <b> & Co[.]'],
  ['Rent', ' rent ', '[Rent]'],
  ['Rent', '   ', 'Rent'],
])('in %j, %j is found: %j', (text, searchText, expected) => {
  expect(write(findTextMatches(text, searchText))).toBe(expected);
});

test.each([
  [-1234.5, '1234', '-[1.234],50'],
  [-1234.5, '1.234', '-[1.234],50'],
  [-1234.5, '1234,5', '-[1.234,5]0'],
  [-1234.5, '1234,50', '-[1.234,50]'],
  [-1234.57, '1234,5', ''],
  [12.34, '-12', '+[12],34'],
  [112, '12', ''],
  [12.34, 'abc', ''],
  [12.34, '12a', ''],
  [125, '0,125', ''],
  [-1000, '1,000', '-[1.000],00'],
  [0.34, '0', ''],
  [-5500, '5.500', '-[5.500],00'],
  [-5.5, '5.500', ''],
  [-0.5, ',5', '-[0,5]0'],
  [-1234567, '1234567', '-[1.234.567],00'],
])('of %d, %j finds %j', (amount, searchText, expected) => {
  expect(write(findAmountMatches(amount, searchText))).toBe(expected);
});
