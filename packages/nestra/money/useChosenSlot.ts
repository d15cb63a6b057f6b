import { useState } from 'react';
import type { MoneySlot } from '#records/types.ts';

/** The slot that was chosen, also when balances change; of more or fewer slots the first, as the slider has it. */
export const useChosenSlot = (moneySlots: readonly MoneySlot[]) => {
  const count = moneySlots.length;
  const [choice, setChoice] = useState({ count, index: 0 });
  if (choice.count !== count) setChoice({ count, index: 0 });
  return [moneySlots[choice.index], (index: number) => setChoice({ count, index })] as const;
};
