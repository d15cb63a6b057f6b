import { useCallback } from 'react';
import { useCurrencyLocale } from '#theme/access/useLocale.ts';
import { toCurrency } from './toCurrency.ts';

type CurrencyFormatter = (floatValue?: number | string, hideDecimalScale?: boolean) => string;

/** Writes amounts as the app's currency locale has it. */
export function useCurrencyFormatter(): CurrencyFormatter {
  const locale = useCurrencyLocale();
  return useCallback(
    (floatValue, hideDecimalScale) => toCurrency({ floatValue, hideDecimalScale, config: { mode: 'locale', locale } }),
    [locale],
  );
}

export const useCurrency: CurrencyFormatter = (floatValue, hideDecimalScale) => useCurrencyFormatter()(floatValue, hideDecimalScale);
