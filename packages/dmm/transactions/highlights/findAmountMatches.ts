import { readAmount } from '@component-factory/base/amounts';
import type { TextPart } from './TextPart.ts';

const NUMBER = /^[+-]?[\d.,\s]+$/;

/** What a customer means by a number, and how many decimals it was given. */
const readNumber = (searchText: string): { value: number; decimals: number } => {
  const number = (NUMBER.test(searchText) && readAmount(searchText)) || '0';
  return { value: Math.abs(Number(number)), decimals: number.split('.')[1]?.length ?? 0 };
};

/** An amount in parts, when the search text is its whole number or all of it. */
export const findAmountMatches = (amount: number, searchText: string): TextPart[] | undefined => {
  const { value, decimals } = readNumber(searchText);
  const [whole = '', cents = ''] = Math.abs(amount).toFixed(2).split('.');
  const isWhole = decimals === 0 && Number(whole) === value;
  if (value === 0 || (!isWhole && Math.abs(amount) !== value)) return undefined;

  const found = isWhole ? 0 : decimals;
  const parts: TextPart[] = [
    { text: amount > 0 ? '+' : '-' },
    { text: whole.replaceAll(/\B(?=(\d{3})+$)/g, '.'), isMatch: true },
    { text: ',', isMatch: found > 0 },
    { text: cents.slice(0, found), isMatch: true, isDecimal: true },
    { text: cents.slice(found), isDecimal: true },
  ];
  return parts.filter(({ text }) => text);
};
