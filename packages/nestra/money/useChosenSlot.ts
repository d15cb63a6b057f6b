import { useState } from 'react';
import type { MoneySlot } from '#records/types.ts';

/** The slot that was chosen; of other slots the first. */
export const useChosenSlot = (moneySlots: readonly MoneySlot[]) => {
  const [choice, setChoice] = useState({ moneySlots, index: 0 });
  const slot = moneySlots[choice.moneySlots === moneySlots ? choice.index : 0];
  return [slot, (index: number) => setChoice({ moneySlots, index })] as const;
};
