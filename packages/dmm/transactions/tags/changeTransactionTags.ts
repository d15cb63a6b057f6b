import type { Store } from 'redux';
import { DMMService } from '#service/DMMService.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTagsContextId } from '#state/tags/selectors.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The latest change of each transaction, by its id. */
const changes = new WeakMap<Store, Map<string, Promise<unknown>>>();

/**
 * Asks the service to give a transaction other tags in place of its own; the store has them as soon as it agrees.
 * Wherever they are made, changes follow one another, each from what the one before has left.
 */
export const changeTransactionTags = (
  store: Store<DmmRootState>,
  given: DmmTransaction,
  change: (tagIds: string[]) => string[],
): Promise<CommandReply> => {
  const send = async () => {
    const state = store.getState();
    const transaction = selectSearchTransactionsById(state, given.id) ?? given;
    const { id: transactionId, accountId, cycleId = '', tagIds: previousTagIds = [] } = transaction;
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
  const ownChanges = changes.get(store) ?? new Map<string, Promise<unknown>>();
  const reply = (ownChanges.get(given.id) ?? Promise.resolve()).then(send, send);
  changes.set(store, ownChanges.set(given.id, reply));
  return reply;
};
