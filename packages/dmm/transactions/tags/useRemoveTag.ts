import { useHandler } from '@component-factory/base';
import { describeFailure } from '@vantor/core/effects';
import { without } from 'es-toolkit';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTagsContextId } from '#state/tags/selectors.ts';
import { useStartCommand } from '#state/pending-operations/useStartCommand.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import { setTransactionTags } from './setTransactionTags.ts';

/** Takes tags off a transaction, one after the other, each from what the one before has left. */
export const useRemoveTag = (transactionId: string, onFailure?: (tagId: string) => void) => {
  const store = useStore<DmmRootState>();
  const startCommand = useStartCommand();
  const running = useRef(Promise.resolve());
  const [leavingTagIds, setLeavingTagIds] = useState<string[]>([]);

  const remove = async (tagId: string) => {
    const transaction = selectSearchTransactionsById(store.getState(), transactionId);
    if (!transaction?.tagIds?.includes(tagId)) return;
    const tagIds = without(transaction.tagIds, tagId);
    try {
      await startCommand(() => setTransactionTags(getTagsContextId(store.getState()), transaction, tagIds));
      store.dispatch(DMMActions.transactions.setTransactionTagsLocal({ transactionId, tagIds }));
    } catch (error) {
      console.log('Error updating transaction with tags: ', describeFailure(error));
      onFailure?.(tagId);
    }
  };
  const removeTag = useHandler((tagId: string) => {
    if (leavingTagIds.includes(tagId)) return;
    setLeavingTagIds((tagIds) => [...tagIds, tagId]);
    running.current = running.current.then(() => remove(tagId)).then(() => setLeavingTagIds((tagIds) => without(tagIds, tagId)));
  });
  return { removeTag, leavingTagIds };
};
