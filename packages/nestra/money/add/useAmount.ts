import { useState } from 'react';
import type { MoneySlot } from '#records/types.ts';
import { useAmountSuggestions } from './useAmountSuggestions.ts';

/** The amount that the customer types, or chooses among the suggestions. */
export const useAmount = (initial: number, slot?: MoneySlot) => {
  const suggestions = useAmountSuggestions(slot);
  const [{ amount, isReleased }, setChoice] = useState({ amount: initial, isReleased: false });
  /** A released chip leaves its amount in the field. */
  const indexSelected = isReleased ? -1 : suggestions.indexOf(amount);
  return {
    amount,
    onChangeAmount: (typed: number) => setChoice({ amount: typed, isReleased: false }),
    chips: {
      suggestions,
      indexSelected,
      onPressChip: (index: number) => setChoice({ amount: suggestions[index] ?? amount, isReleased: index === indexSelected }),
    },
  };
};
