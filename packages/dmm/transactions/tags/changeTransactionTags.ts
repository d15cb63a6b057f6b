import type { Store } from 'redux';
import type { Command } from '#commands/Command.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTagsContextId } from '#state/tags/selectors.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** Gives a transaction other tags in place of those that it has by then. */
export const changeTransactionTags = (
  store: Store<DmmRootState>,
  given: DmmTransaction,
  change: (tagIds: string[]) => string[],
): Pick<Command, 'send' | 'kind' | 'expect'> => {
  const transactionId = given.id;
  let tagIds: string[] = [];
  return {
    send: () => {
      const state = store.getState();
      const { accountId, cycleId = '', tagIds: previousTagIds = [] } = selectSearchTransactionsById(state, transactionId) ?? given;
      tagIds = change(previousTagIds);
      return DMMService.setTagsTransaction({
        contextId: getTagsContextId(state),
        previousTagIds,
        currentTagIds: tagIds,
        transactionsWithAccounts: [{ accountId, transactionId, cycleId }],
      });
    },
    kind: 'tags',
    expect: () => DMMActions.transactions.setTransactionTagsLocal({ transactionId, tagIds }),
  };
};
