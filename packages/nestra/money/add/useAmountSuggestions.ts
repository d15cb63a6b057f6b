import { describeFailure } from '@vantor/core/effects';
import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { toSide } from '#money/slots.ts';
import type { MoneySlot } from '#records/types.ts';
import { NestraService } from '#service/NestraService.ts';

const NONE: readonly number[] = [];

const fetchSuggestions = async (slot?: MoneySlot) => {
  if (!slot) return NONE;
  try {
    return (await NestraService.transferAmountSuggestions(toSide(slot))).transferAmountSuggestions;
  } catch (error) {
    console.log('AmountSelector - getTransferAmountSuggestions:', describeFailure(error));
    throw error;
  }
};

/** Amounts that customers often take from a slot. Those of another one stay until its own are there. */
export const useAmountSuggestions = (slot?: MoneySlot): readonly number[] =>
  useFetchOnDependencyUpdate(() => fetchSuggestions(slot), slot && `${slot.isAccount} ${slot.id}`).data ?? NONE;
