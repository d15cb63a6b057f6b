import { describeFailure } from '@vantor/core/effects';
import { useEffect, useState } from 'react';
import { toSide } from '#money/slots.ts';
import type { MoneySlot } from '#records/types.ts';
import { NestraService } from '#service/NestraService.ts';

/** Amounts that customers often take from a slot. Those of another one stay until its own are there. */
export const useAmountSuggestions = (slot?: MoneySlot): readonly number[] => {
  const [suggestions, setSuggestions] = useState<readonly number[]>([]);
  const { isAccount, id } = slot ?? {};
  useEffect(() => {
    if (!slot) return undefined;
    let isLatest = true;
    NestraService.transferAmountSuggestions(toSide(slot)).then(
      ({ transferAmountSuggestions }) => {
        if (isLatest) setSuggestions(transferAmountSuggestions);
      },
      (error: unknown) => console.log('AmountSelector - getTransferAmountSuggestions:', describeFailure(error)),
    );
    return () => {
      isLatest = false;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a slot that is read again is the same one
  }, [isAccount, id]);
  return suggestions;
};
