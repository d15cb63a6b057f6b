import { convertCurrencyToValue } from '@vantor/core/utilities';

/** An amount comes as a number, as a text or both. Nothing where it can't be read: the host's screens then ask for it. */
export const amountOf = ({ value, valueDecimal }: { value?: string | number; valueDecimal?: number } = {}): number | undefined =>
  valueDecimal || convertCurrencyToValue(value);
