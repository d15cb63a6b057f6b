import { useHandler } from '@component-factory/base';
import { describeFailure } from '@vantor/core/effects';
import { without } from 'es-toolkit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useStartCommand } from '#state/pending-operations/useStartCommand.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { changeTransactionTags } from './changeTransactionTags.ts';

/** Takes tags off a transaction. */
export const useRemoveTag = (transactionId: string, onFailure?: (tagId: string) => void) => {
  const store = useStore<DmmRootState>();
  const startCommand = useStartCommand();
  const [leavingTagIds, setLeavingTagIds] = useState<string[]>([]);

  const remove = async (transaction: DmmTransaction, tagId: string) => {
    setLeavingTagIds((tagIds) => [...tagIds, tagId]);
    try {
      await startCommand(() => changeTransactionTags(store, transaction, (tagIds) => without(tagIds, tagId)));
    } catch (error) {
      console.log('Error updating transaction with tags: ', describeFailure(error));
      onFailure?.(tagId);
    }
    setLeavingTagIds((tagIds) => without(tagIds, tagId));
  };
  const removeTag = useHandler((tagId: string) => {
    const transaction = selectSearchTransactionsById(store.getState(), transactionId);
    if (transaction && !leavingTagIds.includes(tagId)) void remove(transaction, tagId);
  });
  return { removeTag, leavingTagIds };
};
