import type { Store } from 'redux';
import { DMMService } from '#service/DMMService.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTagsContextId } from '#state/tags/selectors.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** Sends other tags in place of those that a transaction has by then, and shows them as soon as the service agrees. */
export const changeTransactionTags = async (
  store: Store<DmmRootState>,
  given: DmmTransaction,
  change: (tagIds: string[]) => string[],
): Promise<CommandReply> => {
  const state = store.getState();
  const {
    id: transactionId,
    accountId,
    cycleId = '',
    tagIds: previousTagIds = [],
  } = selectSearchTransactionsById(state, given.id) ?? given;
  const tagIds = change(previousTagIds);
  const reply = await DMMService.setTagsTransaction({
    contextId: getTagsContextId(state),
    previousTagIds,
    currentTagIds: tagIds,
    transactionsWithAccounts: [{ accountId, transactionId, cycleId }],
  });
  const { success, correlationId } = reply.metadata;
  if (success) store.dispatch(DMMActions.transactions.setTransactionTagsLocal({ transactionId, tagIds, correlationId }));
  return reply;
};
