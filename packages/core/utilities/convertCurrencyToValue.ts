import { readAmount } from '@component-factory/base/amounts';
import type { AvailableLanguages } from '@component-factory/base/texts';

/** The number in an amount that a service wrote or, with their language, a customer; nothing where it can't be told. */
export const convertCurrencyToValue = (amount: string | number | undefined, language?: AvailableLanguages): number | undefined => {
  if (typeof amount !== 'string') return amount;
  const number = readAmount(amount, language);
  return number === undefined ? undefined : Number(number);
};
