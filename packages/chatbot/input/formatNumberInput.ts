import { readAmount, WRITTEN_AMOUNT } from '@component-factory/base/amounts';
import type { AvailableLanguages } from '@component-factory/base/texts';

const FULL_STOP = /(?<=\d)[.,]$/;

const withDecimalComma = (number: string) => number.replace(/^\./, '0.').replace('.', ',');
/** What can't be read as one amount keeps all its digits, for the service to ask about. */
const asTyped = (written: string) => (written.includes(',') ? written.replace('.', '') : written.replace('.', ','));

/** Writes numbers as the assistant reads them: with a decimal comma, and no other separators if it has one. */
export const formatNumberInput = (text: string, language: AvailableLanguages): string =>
  text.replace(FULL_STOP, '').replaceAll(WRITTEN_AMOUNT, (written) => {
    const number = readAmount(written, language);
    return number === undefined ? asTyped(written) : withDecimalComma(number);
  });
