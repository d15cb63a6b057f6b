import type { AmountMask, DateMask, LengthMask } from './types.ts';

const amount = (options: Omit<AmountMask, 'mask'> = {}): AmountMask => ({ ...options, mask: 'amount' });

/** The masks of input fields. */
export const INPUT_MASKS = {
  CURRENCY: amount,
  CURRENCY_BASE: amount,
  CURRENCY_CUSTOM: amount,
  DATE_CUSTOM: ({ pattern }: { pattern: string }): DateMask => ({ mask: 'date', pattern }),
  MAX_LENGTH: (characters: number): LengthMask => ({ mask: 'length', characters }),
};

const maskProps: Record<keyof AmountMask | keyof DateMask | keyof LengthMask, true> = {
  mask: true,
  thousandsSeparator: true,
  decimalScale: true,
  min: true,
  max: true,
  normalizeZeros: true,
  padFractionalZeros: true,
  pattern: true,
  characters: true,
};
/** The members of a mask; whatever else stands beside them is meant for the field. */
export const maskPropKeys: readonly string[] = Object.keys(maskProps);

export const currencyMaskInitialOptions = { suffix: 'EUR', decimalScale: 2 };
