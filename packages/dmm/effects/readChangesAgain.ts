import type { Worker } from '@vantor/core/effects';
import { put } from 'redux-saga/effects';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import { select } from './select.ts';

const { budgets, categories, tags, transactions } = DMMActions;

/** After a command that did not do all that it was asked, what is only shown as changed is read again. */
export function* readChangesAgain(): Worker {
  const { dmm } = yield* select(({ appState }) => appState);
  const transactionPlacementIds = Object.values(dmm.transactions.transactionsById)
    .filter(({ isUnconfirmed, correlationId }) => isUnconfirmed && !correlationId)
    .map(({ id, accountId }) => ({ transactionId: id, accountId }));
  if (transactionPlacementIds.length > 0) {
    const contextId = yield* select(selectSelectedCycleContextId);
    yield put(transactions.fetchTransactionsByIdRequest({ contextId, transactionPlacementIds }));
  }
  const isCategoryChanged = Object.values(dmm.categories.customCategories.data).some((own) => own.isPending && !own.isUnconfirmed);
  if (isCategoryChanged) yield put(categories.fetchPersonalizedCategoriesRequest());
  if (dmm.budgets.isUnconfirmed) yield put(budgets.getBudgetRequest());
  if (dmm.tags.hasUnconfirmedNames) yield put(tags.getTagsRequest({ contextId: dmm.tags.contextId }));
}
