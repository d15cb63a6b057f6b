import { useHandler } from '@component-factory/base';
import { describeFailure } from '@vantor/core/effects';
import { without } from 'es-toolkit';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTagsContextId } from '#state/tags/selectors.ts';
import { useStartCommand } from '#state/pending-operations/useStartCommand.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';

/** Takes tags off a transaction, one after the other, each from what the one before has left. */
export const useRemoveTag = (transactionId: string) => {
  const store = useStore<DmmRootState>();
  const startCommand = useStartCommand();
  const running = useRef(Promise.resolve());
  const [leavingTagIds, setLeavingTagIds] = useState<string[]>([]);

  const remove = async (tagId: string) => {
    const transaction = selectSearchTransactionsById(store.getState(), transactionId);
    if (!transaction?.tagIds?.includes(tagId)) return;
    const { accountId, cycleId, tagIds: previousTagIds } = transaction;
    const currentTagIds = without(previousTagIds, tagId);
    try {
      await startCommand(() =>
        DMMService.setTagsTransaction({
          contextId: getTagsContextId(store.getState()),
          previousTagIds,
          currentTagIds,
          transactionsWithAccounts: [{ accountId, transactionId, cycleId: cycleId ?? '' }],
        }),
      );
      store.dispatch(DMMActions.transactions.setTransactionTagsLocal({ transactionId, tagIds: currentTagIds }));
    } catch (error) {
      console.log('Error updating transaction with tags: ', describeFailure(error));
    }
  };
  const removeTag = useHandler((tagId: string) => {
    if (leavingTagIds.includes(tagId)) return;
    setLeavingTagIds((tagIds) => [...tagIds, tagId]);
    running.current = running.current.then(() => remove(tagId)).then(() => setLeavingTagIds((tagIds) => without(tagIds, tagId)));
  });
  return { removeTag, leavingTagIds };
};
