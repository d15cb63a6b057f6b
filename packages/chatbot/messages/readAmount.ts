import { convertCurrencyToValue } from '@vantor/core/utilities';

/** An amount comes as a number, as a text or both. `NaN` when it is there but can't be read. */
export const readAmount = (...forms: readonly (string | number | undefined)[]): number | undefined => {
  const amounts = forms.filter((form) => form !== undefined && form !== '').map((form) => convertCurrencyToValue(form) ?? Number.NaN);
  return amounts.find(Boolean) ?? amounts.at(-1);
};
