import { INPUT_MASKS } from '@component-factory/base';
import { MAX_INPUT_NUMBER, MAX_LENGTH_DECIMAL, MIN_INPUT_NUMBER } from '#constants/formLimits.ts';

/** An amount with cents. */
export const AMOUNT_MASK = INPUT_MASKS.CURRENCY_BASE({
  thousandsSeparator: '.',
  decimalScale: MAX_LENGTH_DECIMAL,
  min: MIN_INPUT_NUMBER,
  max: MAX_INPUT_NUMBER,
});
