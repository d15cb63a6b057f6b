import type { ActionCreatorWithPayload, PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import type { Action } from 'redux';
import type { Channel } from 'redux-saga';
import { actionChannel, flush, put, take } from 'redux-saga/effects';
import { DMMService } from '#service/DMMService.ts';
import type { ChangeReply, CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import type { DeleteCategoryRequest } from '#state/categories/types.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import type { ExcludeTransactionRequest } from '#state/transactions/types.ts';
import { runSideEffectOperations } from './sideEffects.ts';
import { DELETION_LABELS, EXCLUSION_LABELS, INCLUSION_LABELS } from './toastLabels.ts';

const { base, budgets, categories, global, payments, pendingOperations, toasts, transactions, widgets } = DMMActions;

const REFUSAL = 'The service refused the change';

const getCorrelationId = ({ metadata }: CommandReply): string => {
  if (!metadata.success) throw new Error(REFUSAL);
  return metadata.correlationId;
};

export function* handleExcludeTransactionFromAnalysis({ payload }: PayloadAction<ExcludeTransactionRequest>): Worker {
  const { transactionId, cycleId, categoryId, isToExcludeFromAnalysis: excludedFromAnalysis } = payload;
  try {
    const correlationId = getCorrelationId(yield* call(DMMService.excludeTransactionFromAnalysis, payload));
    const change = { transactionId, cycleId, excludedFromAnalysis, categoryId, correlationId };
    yield put(transactions.updateExcludeTransactionFromAnalysisSuccess(change));
    yield put(pendingOperations.addPendingOperation({ correlationId }));
    yield put(toasts.addGlobalToastInfo({ correlationId, ...(excludedFromAnalysis ? EXCLUSION_LABELS : INCLUSION_LABELS) }));
  } catch (error) {
    console.log(describeFailure(error));
    yield put(transactions.updateExcludeTransactionFromAnalysisFailure(transactionId));
  }
}

export function* handleDeletePersonalizedCategory({ payload: { id, resolve, reject } }: PayloadAction<DeleteCategoryRequest>): Worker {
  try {
    const correlationId = getCorrelationId(yield* call(DMMService.deletePersonalizedCategory, { id }));
    const removal = global.deletePersonalizedCategorySuccess(id);
    yield put(removal);
    yield put(toasts.addGlobalToastInfo({ correlationId, ...DELETION_LABELS }));
    // Whatever is read before the end still has the category.
    const onFailure = categories.fetchPersonalizedCategoriesRequest();
    yield put(pendingOperations.addPendingOperation({ correlationId, onSuccess: removal, onFailure }));
    resolve?.();
  } catch {
    reject?.();
    yield put(categories.deletePersonalizedCategoryFailure());
  }
}

interface Change<Request> {
  send: (request: Request) => Promise<ChangeReply>;
  success: (request: Request) => Action;
  failure: (request: Request) => Action;
}

interface Outcome {
  action: Action;
  sideEffectOperations?: SideEffectOperation[];
}

function* sendChange<Request>({ send, success, failure }: Change<Request>, request: Request): Worker<Outcome> {
  try {
    const { metadata, data } = yield* call(send, request);
    if (!metadata.success) throw new Error(REFUSAL);
    return { action: success(request), sideEffectOperations: data?.sideEffectOperations };
  } catch (error) {
    console.log(describeFailure(error));
    return { action: failure(request) };
  }
}

function* tell({ action, sideEffectOperations }: Outcome): Worker {
  yield put(action);
  if (sideEffectOperations) yield* detach(runSideEffectOperations, sideEffectOperations);
}

/** A change that is made at once, and what the server wants read again after it. */
const createChanger = <Request>(change: Change<Request>) =>
  function* ({ payload }: { payload: Request }): Worker {
    yield* tell(yield* sendChange(change, payload));
  };

/** The service keeps the choice that arrives last: each is sent when the one before is saved, and only the newest is told of. */
const createKeeper = <Request>({ match }: ActionCreatorWithPayload<Request>, change: Change<Request>) =>
  function* (): Worker {
    const requests = (yield actionChannel(match)) as Channel<PayloadAction<Request>>;
    let next: PayloadAction<Request> | undefined;
    while (true) {
      const { payload } = next ?? ((yield take(requests)) as PayloadAction<Request>);
      const outcome = yield* sendChange(change, payload);
      next = ((yield flush(requests)) as PayloadAction<Request>[]).at(-1);
      if (!next) yield* tell(outcome);
    }
  };

export const handleExcludeUpcomingPayment = createChanger({
  send: (forecastIds: string[]) => DMMService.excludeUpcomingPayment({ forecastIds }),
  success: payments.excludeUpcomingPaymentSuccess,
  failure: () => payments.excludeUpcomingPaymentFailure(),
});

export const handleSetForecastVisibility = createChanger({
  send: (_isVisible: boolean) => DMMService.setForecastVisibility(),
  success: base.setForecastVisibilitySuccess,
  failure: () => base.setForecastVisibilityFailure(),
});

export const keepBudgetsWidgetOrder = createKeeper(budgets.setBudgetsWidgetOrderRequest, {
  send: DMMService.setBudgetsWidgetOrder,
  success: budgets.setBudgetsWidgetOrderSuccess,
  failure: budgets.setBudgetsWidgetOrderFailure,
});

export const keepUserWidgets = createKeeper(widgets.updateUserWidgetsRequest, {
  send: async (choice) => {
    await DMMService.updateUserWidgets(choice);
    return { metadata: { success: true } };
  },
  success: widgets.updateUserWidgetsSuccess,
  failure: () => widgets.updateUserWidgetsFailure(),
});

export const handleUpdateOnBoardingFlag = createChanger({
  send: (_isToOnBoard: boolean) => DMMService.updateOnBoardingFlag(),
  success: base.updateOnBoardingFlagSuccess,
  failure: () => base.updateOnBoardingFlagFailure(),
});

export const handleSetPrivacyMessageShownOperation = createChanger({
  send: (_isToShow: boolean) => DMMService.SetPrivacyMessageShownOperation(),
  success: base.setPrivacyMessageShownOperationSuccess,
  failure: () => base.setPrivacyMessageShownOperationFailure(),
});

export const handleSetHasUsedPersonalizedCategories = createChanger({
  send: () => DMMService.setHasUsedPersonalizedCategories(),
  success: () => categories.setHasUsedPersonalizedCategoriesSuccess(),
  failure: () => categories.setHasUsedPersonalizedCategoriesFailure(),
});

export const handleSetForecastPaymentDetailDisclaimerFlag = createChanger({
  send: () => DMMService.setForecastPaymentDetailDisclaimerFlag({}),
  success: () => payments.setForecastPaymentDetailDisclaimerFlagSucess(),
  failure: () => payments.setForecastPaymentDetailDisclaimerFlagError(),
});

export const handleSetShowBudgetModrawer = createChanger({
  send: () => DMMService.setShowBudgetModrawer(),
  success: () => budgets.setShowBudgetModrawerSuccess(),
  failure: () => budgets.setShowBudgetModrawerFailure(),
});

export const handleSetHasUsedBudgetFlag = createChanger({
  send: () => DMMService.setHasUsedBudgetFlag(),
  success: () => budgets.setHasUsedBudgetFlagSuccess(),
  failure: () => budgets.setHasUsedBudgetFlagFailure(),
});
