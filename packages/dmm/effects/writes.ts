import type { PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import type { Action } from 'redux';
import type { Channel } from 'redux-saga';
import { actionChannel, flush, put, take } from 'redux-saga/effects';
import { DMMService } from '#service/DMMService.ts';
import type { ChangeReply, CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import type { DeleteCategoryRequest } from '#state/categories/types.ts';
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
    yield put(global.deletePersonalizedCategorySuccess(id));
    yield put(toasts.addGlobalToastInfo({ correlationId, ...DELETION_LABELS }));
    yield put(pendingOperations.addPendingOperation({ correlationId, onFailure: categories.fetchPersonalizedCategoriesRequest() }));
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

/** A change that is made at once, and what the server wants read again after it. */
const createChanger = <Request>({ send, success, failure }: Change<Request>) =>
  function* ({ payload }: { payload: Request }): Worker {
    try {
      const { metadata, data } = yield* call(send, payload);
      if (!metadata.success) throw new Error(REFUSAL);
      yield put(success(payload));
      if (data?.sideEffectOperations) yield* detach(runSideEffectOperations, data.sideEffectOperations);
    } catch (error) {
      console.log(describeFailure(error));
      yield put(failure(payload));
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

export const handleSetBudgetsWidgetOrder = createChanger({
  send: DMMService.setBudgetsWidgetOrder,
  success: budgets.setBudgetsWidgetOrderSuccess,
  failure: budgets.setBudgetsWidgetOrderFailure,
});

type WidgetsRequest = ReturnType<typeof widgets.updateUserWidgetsRequest>;

function* saveWidgets({ payload }: WidgetsRequest): Worker<Action> {
  try {
    yield* call(DMMService.updateUserWidgets, payload);
    return widgets.updateUserWidgetsSuccess(payload);
  } catch (error) {
    console.log(describeFailure(error));
    return widgets.updateUserWidgetsFailure();
  }
}

/** The service keeps the choice that arrives last: each is sent when the one before is saved, and only the newest is told of. */
export function* handleUpdateUserWidgets(): Worker {
  const requests = (yield actionChannel(widgets.updateUserWidgetsRequest.match)) as Channel<WidgetsRequest>;
  let next: WidgetsRequest | undefined;
  while (true) {
    const outcome = yield* saveWidgets(next ?? ((yield take(requests)) as WidgetsRequest));
    next = ((yield flush(requests)) as WidgetsRequest[]).at(-1);
    if (!next) yield put(outcome);
  }
}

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
