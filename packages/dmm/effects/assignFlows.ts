import type { PayloadAction } from '@reduxjs/toolkit';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { NativeAppFlow } from '@vantor/core/config';
import { call, describeFailure, type Worker } from '@vantor/core/effects';
import { put } from 'redux-saga/effects';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmInitialContext } from '#state/base/types.ts';
import type { TransactionPlacementId, UserTransactionRequest } from '#state/transactions/types.ts';
import { getShownCategoryId } from '#transactions/rows/getShownCategoryId.ts';
import { select } from './select.ts';

// The host can open the module to give one transaction a category or tags; it closes with the result.
const { base, categories, tags, transactions } = DMMActions;

type Placement = Pick<TransactionPlacementId, 'transactionId' | 'accountId'>;

export function* resetAssignStatuses(): Worker {
  yield put(categories.resetCategoryStatus());
  yield put(tags.resetTagsStatus());
}

const dismiss = ({ transactionId, accountId }: Placement, flow: NativeAppFlow, result: object) =>
  NativeBridgeNavigation.dismiss({ dmm: { transactionId, accountId, flow, statusUpdateTransaction: 'success', ...result } });

function* dismissAssignCategoryFlow(placement: Placement): Worker {
  const { categories: known, transactions: held } = yield* select(({ appState }) => appState.dmm);
  const transaction = held.transactionsById[placement.transactionId];
  const end = (id = '', name?: string) => {
    const definition = known.categoriesDefinitions.data[id] ?? known.customCategories.data[id];
    const { fullPathIcon = '', relativePathIcon = '' } = definition ?? {};
    const updatedCategory = { id, name: name || definition?.name || '', fullPathIcon, relativePathIcon };
    dismiss(placement, NativeAppFlow.DMM_ASSIGN_CATEGORY, { updatedCategory });
  };
  yield put(
    transactions.fetchUserTransactionByIdRequest({
      transactionPlacementIds: [placement],
      onEnd: ({ category }) => end(category?.categoryId, category?.name),
      // The service has made the change, whether it can be read or not.
      onFailure: () => end(transaction && getShownCategoryId(transaction)),
    }),
  );
  yield put(categories.resetCategoryStatus());
}

function* dismissAssignTagsFlow(placement: Placement): Worker {
  const { dmm } = yield* select(({ appState }) => appState);
  const tagIds = dmm.transactions.transactionsById[placement.transactionId]?.tagIds;
  const updatedTags = tagIds?.map((id) => ({ id, name: dmm.tags.tags[id] }));
  dismiss(placement, NativeAppFlow.DMM_ASSIGN_TAGS, { updatedTags });
  yield put(tags.resetTagsStatus());
}

export function* finishNativeAssignFlow(): Worker {
  const context = yield* select(({ appState }) => appState.dmm.base.initialContext);
  if (!context) return;
  const { transactionId, accountId, isToAddTags, isToCategorize } = context;
  try {
    if (isToAddTags) yield* dismissAssignTagsFlow({ transactionId, accountId });
    else if (isToCategorize) yield* dismissAssignCategoryFlow({ transactionId, accountId });
  } catch (error) {
    console.error('Transaction update failed:', describeFailure(error));
    yield* resetAssignStatuses();
  }
}

export function* handleFetchUserTransactionById({ payload }: PayloadAction<UserTransactionRequest>): Worker {
  const { transactionPlacementIds, onEnd, onFailure } = payload;
  try {
    const reply = yield* call(DMMService.getUserTransactionsById, { transactionPlacementIds });
    const [transaction] = reply.payload.transactions;
    if (!transaction) throw new Error('The service does not know the transaction');
    yield put(transactions.fetchUserTransactionByIdSuccess({ transaction }));
    onEnd?.(transaction);
  } catch (error) {
    console.log('catch error fetch user transactions by id ', describeFailure(error));
    yield put(transactions.fetchUserTransactionByIdFailure());
    onFailure?.();
  }
}

function* requestTransactionAndCategories({ accountId, transactionId }: Placement): Worker {
  yield put(transactions.fetchUserTransactionByIdRequest({ transactionPlacementIds: [{ transactionId, accountId }] }));
  yield put(categories.fetchCanonicalCategoriesRequest());
  yield put(categories.fetchPersonalizedCategoriesRequest());
}

export function* handleSetupAssignCategory({ payload }: PayloadAction<DmmInitialContext>): Worker {
  const { accountId, transactionId, isToCategorize } = payload;
  try {
    yield put(base.setInitialContext({ accountId, transactionId, isToCategorize }));
    yield* requestTransactionAndCategories(payload);
    yield put(categories.setupAssignCategorySuccess());
  } catch {
    yield put(categories.setupAssignCategoryFailure());
  }
}

export function* handleSetupAssignTags({ payload }: PayloadAction<DmmInitialContext>): Worker {
  const { accountId, transactionId, isToAddTags } = payload;
  try {
    yield put(base.setInitialContext({ accountId, transactionId, isToAddTags }));
    yield* requestTransactionAndCategories(payload);
    yield put(tags.getTagsRequest({}));
    yield put(tags.setupAssignTagsSuccess());
  } catch {
    yield put(tags.setupAssignTagsFailure());
  }
}
