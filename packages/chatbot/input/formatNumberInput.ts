const NUMBER = /\d+(?:[.,]\d+)+/g;
/** No amount has three decimals. */
const GROUPED = /^[1-9]\d{0,2}(\.\d{3})+$/;
const FULL_STOP = /(?<=\d)[.,]$/;
/** Where ",5" lacks its zero. */
const MISSING_ZERO = /(?<!\S)(?=[.,]\d)/g;

const toDecimalComma = (number: string) => {
  if (GROUPED.test(number)) return number.replaceAll('.', '');
  const last = Math.max(number.lastIndexOf('.'), number.lastIndexOf(','));
  const isMixed = number.includes('.') && number.includes(',');
  return isMixed ? `${number.slice(0, last).replaceAll(/[.,]/g, '')},${number.slice(last + 1)}` : number.replace('.', ',');
};

/** Writes numbers as the assistant reads them: with a decimal comma, and no other separators if it has one. */
export const formatNumberInput = (text: string): string =>
  text.replace(FULL_STOP, '').replaceAll(MISSING_ZERO, '0').replaceAll(NUMBER, toDecimalComma);
