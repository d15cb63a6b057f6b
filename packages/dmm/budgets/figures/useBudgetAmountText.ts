import { useCurrencyFormatter } from '@component-factory/base';
import { useCallback } from 'react';

/** Writes an amount for a text; a whole one without decimals. */
export const useBudgetAmountText = () => {
  const toCurrency = useCurrencyFormatter();
  return useCallback((amount: number) => toCurrency(amount, Number.isInteger(amount)), [toCurrency]);
};
