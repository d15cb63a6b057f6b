import { convertCurrencyToValue } from '@vantor/core/utilities';

/** An amount comes as a number, as a text or both. */
export const amountOf = ({ value, valueDecimal }: { value?: string; valueDecimal?: number } = {}): number | undefined =>
  valueDecimal || convertCurrencyToValue(value);
