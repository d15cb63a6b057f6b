import type { TextPart } from './TextPart.ts';

/** The last separator with what stands before and behind it: there it parts the decimals, unless three digits or more follow. */
const SEPARATED = /^(.*)[.,](.*)$/;

/** What a customer means by a number, and how many decimals it was given. */
const readAmount = (searchText: string): { value: number; decimals: number } => {
  const unsigned = searchText.replace(/^[+-]/, '');
  const [, whole, rest = ''] = SEPARATED.exec(unsigned) ?? [];
  if (whole === undefined) return { value: /^\d+$/.test(unsigned) ? Number(unsigned) : 0, decimals: 0 };
  const decimals = rest.length > 2 ? 0 : rest.length;
  return { value: Number.parseFloat(`${whole.replaceAll(/[.,]/g, '')}${rest.length > 2 ? '' : '.'}${rest}`) || 0, decimals };
};

/** An amount in parts, when the search text is its whole number or all of it. */
export const findAmountMatches = (amount: number, searchText: string): TextPart[] | undefined => {
  const { value, decimals } = readAmount(searchText);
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
