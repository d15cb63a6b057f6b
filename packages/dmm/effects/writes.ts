import type { ActionCreatorWithPayload, PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { waitForService } from '@vantor/core/reads';
import { compact } from 'es-toolkit';
import type { Action } from 'redux';
import type { Channel } from 'redux-saga';
import { actionChannel, call as callEffect, flush, put, race, take } from 'redux-saga/effects';
import { carryOut } from '#commands/carryOut.ts';
import { toExclusionLabels, toToastLabels } from '#commands/toastLabels.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMService } from '#service/DMMService.ts';
import type { ChangeReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import { selectPaymentsOfAll } from '#state/budgets/selectors.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { DeleteCategoryRequest } from '#state/categories/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import { getTransactionById } from '#state/transactions/selectors.ts';
import type { ExcludeTransactionRequest } from '#state/transactions/types.ts';
import type { UserWidgetsPayload } from '#state/widgets/types.ts';
import { select } from './select.ts';
import { runSideEffectOperations } from './sideEffects.ts';

const { base, budgets, categories, global, payments, transactions, widgets } = DMMActions;

const selectIdsOfCategory = (state: DmmRootState, categoryId: string): string[] =>
  Object.values(getTransactionById(state)).flatMap((one) => (getTransactionCategoryId(one) === categoryId ? [one.id] : []));

export function* handleExcludeTransactionFromAnalysis({ payload }: PayloadAction<ExcludeTransactionRequest>): Worker {
  const { transactionId, cycleId, categoryId, isToExcludeFromAnalysis: excludedFromAnalysis } = payload;
  const change = { transactionId, cycleId, excludedFromAnalysis, categoryId };
  const { outcome } = yield* carryOut({
    concerns: [transactionId],
    kind: 'exclusion',
    send: () => DMMService.excludeTransactionFromAnalysis(payload),
    show: transactions.updateExcludeTransactionFromAnalysisRequest(payload),
    expect: () => transactions.updateExcludeTransactionFromAnalysisSuccess(change),
    isMade: (state) => getTransactionById(state)[transactionId]?.excludedFromAnalysis === excludedFromAnalysis,
    toast: toExclusionLabels(excludedFromAnalysis),
  });
  const { clearTransactionExcludeError, updateExcludeTransactionFromAnalysisFailure } = transactions;
  yield put((outcome === 'refused' ? updateExcludeTransactionFromAnalysisFailure : clearTransactionExcludeError)(transactionId));
}

const DELETION = 'DMM.categorization.customCategorization.toast';

export function* handleDeletePersonalizedCategory({ payload: { id, resolve, reject } }: PayloadAction<DeleteCategoryRequest>): Worker {
  const { outcome } = yield* carryOut({
    concerns: ['categories', ...(yield* select((state) => selectIdsOfCategory(state, id)))],
    send: () => DMMService.deletePersonalizedCategory({ id }),
    show: global.deletePersonalizedCategorySuccess(id),
    isMade: (state) => !(id in getCustomCategories(state).data),
    toast: toToastLabels(`${DELETION}.success`, `${DELETION}.error`),
  });
  if (outcome !== 'refused') resolve?.();
  else {
    reject?.();
    yield put(categories.deletePersonalizedCategoryFailure());
  }
}

export function* handleExcludeUpcomingPayment({ payload: forecastIds }: PayloadAction<string[]>): Worker {
  const { outcome } = yield* carryOut({
    concerns: ['payments'],
    send: () => DMMService.excludeUpcomingPayment({ forecastIds }),
    isMade: (state) => {
      const { requestState, upcomingPaymentCollection } = selectPaymentsOfAll(state);
      return requestState === RequestState.SUCCESS && !upcomingPaymentCollection.some(({ paymentId }) => forecastIds.includes(paymentId));
    },
    onSuccess: payments.excludeUpcomingPaymentSuccess(forecastIds),
    patience: Infinity,
  });
  if (outcome === 'refused') yield put(payments.excludeUpcomingPaymentFailure());
}

interface Change<Request> {
  send: (request: Request) => Promise<ChangeReply>;
  success: (request: Request) => Action;
  failure: (request: Request) => Action;
  /** Comes before the failure in the console. */
  message?: string;
}

interface Outcome {
  action: Action;
  hasFailed?: boolean;
  sideEffectOperations?: SideEffectOperation[];
}

function* sendChange<Request>({ send, success, failure, message }: Change<Request>, request: Request): Worker<Outcome> {
  try {
    const { metadata, data } = yield* call(send, request);
    if (!metadata.success) throw new Error('The service refused the change');
    return { action: success(request), sideEffectOperations: data?.sideEffectOperations };
  } catch (error) {
    console.log(...compact([message, describeFailure(error)]));
    return { action: failure(request), hasFailed: true };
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

/**
 * The service keeps the choice that arrives last: each is sent when the one before is saved, and only the newest is told of. Nobody hears of
 * a failure: the choice is sent until it is saved.
 */
const createKeeper = <Request>({ match }: ActionCreatorWithPayload<Request>, change: Change<Request>) =>
  function* (): Worker {
    const requests = (yield actionChannel(match)) as Channel<PayloadAction<Request>>;
    let next: PayloadAction<Request> | undefined;
    let awaySince: number | undefined;
    while (true) {
      const request = next ?? ((yield take(requests)) as PayloadAction<Request>);
      const outcome = yield* sendChange(change, request.payload);
      next = ((yield flush(requests)) as PayloadAction<Request>[]).at(-1);
      if (next) continue;
      yield* tell(outcome);
      if (!outcome.hasFailed) {
        awaySince = undefined;
        continue;
      }
      awaySince ??= Date.now();
      const pause = callEffect(waitForService, awaySince);
      const { newer = request } = (yield race({ newer: take(requests), pause })) as { newer?: PayloadAction<Request> };
      next = newer;
    }
  };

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
  send: async (choice: UserWidgetsPayload) => {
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
  message: 'Error updating showBudgetModrawerFlag: ',
});

export const handleSetHasUsedBudgetFlag = createChanger({
  send: () => DMMService.setHasUsedBudgetFlag(),
  success: () => budgets.setHasUsedBudgetFlagSuccess(),
  failure: () => budgets.setHasUsedBudgetFlagFailure(),
});
