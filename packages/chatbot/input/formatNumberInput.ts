const NUMBER = /\d+(?:[.,]\d+)+/g;
/** No amount has three decimals. A single comma always parts them. */
const GROUPED = /^[1-9]\d{0,2}(?:(?:\.\d{3})+|(?:,\d{3}){2,})$/;
const BLANK_IN_NUMBER = /(?<=\d)\s(?=\d{3}(?!\d))/g;
const BEYOND_CENTS = /(?<=^\d+,\d\d)\d+$/;
const FULL_STOP = /(?<=\d)[.,]$/;
/** Where ",5" lacks its zero. */
const MISSING_ZERO = /(?<!\S)(?=[.,]\d)/g;

const toDecimalComma = (number: string) => {
  if (GROUPED.test(number)) return number.replaceAll(/[.,]/g, '');
  const last = Math.max(number.lastIndexOf('.'), number.lastIndexOf(','));
  const isMixed = number.includes('.') && number.includes(',');
  const written = isMixed ? `${number.slice(0, last).replaceAll(/[.,]/g, '')},${number.slice(last + 1)}` : number.replace('.', ',');
  return written.replace(BEYOND_CENTS, '');
};

/** Writes numbers as the assistant reads them: with a decimal comma, and no other separators if it has one. */
export const formatNumberInput = (text: string): string =>
  text.replace(FULL_STOP, '').replaceAll(BLANK_IN_NUMBER, '').replaceAll(MISSING_ZERO, '0').replaceAll(NUMBER, toDecimalComma);
