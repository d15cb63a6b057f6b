import { useCurrencyFormatter } from '@component-factory/base';
import { useCallback } from 'react';

/** Writes an amount for a text; an even one without its decimals. */
export const useBudgetAmountText = () => {
  const toCurrency = useCurrencyFormatter();
  return useCallback((amount: number) => toCurrency(amount, amount % 2 === 0), [toCurrency]);
};
