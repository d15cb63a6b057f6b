import { useHandler } from '@component-factory/base';
import { without } from 'es-toolkit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useCarryOut } from '#commands/useCarryOut.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { changeTransactionTags } from './changeTransactionTags.ts';

/** Takes tags off a transaction. */
export const useRemoveTag = (transactionId: string, onFailure?: (tagId: string) => void) => {
  const store = useStore<DmmRootState>();
  const carryOut = useCarryOut();
  const [leavingTagIds, setLeavingTagIds] = useState<string[]>([]);

  const remove = async (transaction: DmmTransaction, tagId: string) => {
    setLeavingTagIds((tagIds) => [...tagIds, tagId]);
    const { outcome } = await carryOut({
      concerns: [transactionId],
      ...changeTransactionTags(store, transaction, (tagIds) => without(tagIds, tagId)),
      isMade: (told) => !selectSearchTransactionsById(told, transactionId)?.tagIds?.includes(tagId),
    });
    if (outcome === 'refused') onFailure?.(tagId);
    setLeavingTagIds((tagIds) => without(tagIds, tagId));
  };
  const removeTag = useHandler((tagId: string) => {
    const transaction = selectSearchTransactionsById(store.getState(), transactionId);
    if (transaction && !leavingTagIds.includes(tagId)) void remove(transaction, tagId);
  });
  return { removeTag, leavingTagIds };
};
