import { call, createReader, type Worker } from '@vantor/core/effects';
import { createPersistentReader, restartOn, untilRead } from '@vantor/core/reads';
import type { Action } from 'redux';
import { put } from 'redux-saga/effects';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions as actions } from '#state/nestraSlice.ts';
import { withLoading } from './withLoading.ts';

export const handleGetValidateCustomerOperation = createPersistentReader({
  read: ({ accountId }: { accountId: number }) => NestraService.getValidateCustomerOperation(accountId),
  success: ({ personDataValidationStatus }, { accountId }) =>
    actions.getValidateCustomerOperationSuccess({ accountId, personDataValidationStatus }),
  failure: () => actions.getValidateCustomerOperationFailure(),
  message: 'Error validating the customer',
});

/** Money has moved: what was read before isn't so any more. */
const isChange = (event: Action): boolean => actions.getVaultRequest.match(event) && !event.meta.isMereCheck;

/**
 * The service takes that for a new visit, and forgets the photo that a form has sent it: it's asked by the page in front alone. Behind others
 * the balances stay old.
 */
export const handleGetBalances = restartOn(isChange)(
  untilRead({
    *read({ meta }: ReturnType<typeof actions.getBalancesRequest>): Worker {
      yield put(meta.isInFront() ? actions.getBalancesSuccess(yield* call(NestraService.getInitOperation)) : actions.getBalancesFailure());
    },
    failure: () => actions.getBalancesFailure(),
    message: 'Error fetching the balances',
  }),
);

export const handleGetCategoriesImagesNamesSuggestions = withLoading(
  createReader({
    read: NestraService.getCategoriesOperation,
    success: actions.getCategoriesImagesNamesSuggestionsSuccess,
    failure: () => actions.getCategoriesImagesNamesSuggestionsFailure(),
    message: 'Error fetching the categories',
  }),
);

export const handleGetFaqsOperation = withLoading(
  createReader({
    read: NestraService.getFaqs,
    success: actions.getFaqsSuccess,
    failure: () => actions.getFaqsFailure(),
    message: 'Error fetching the questions',
  }),
);

export const handleGetAverageMonthlyExpensesOperation = createReader({
  read: NestraService.getAverageMonthlyExpensesOperation,
  success: (reply, { accountId }) => actions.getAverageMonthlyExpensesOperationSuccess({ ...reply, accountId }),
  failure: () => actions.getAverageMonthlyExpensesOperationFailure(),
  message: 'Error fetching the average expenses',
});

export const handleGetDisclaimers = createReader({
  read: NestraService.disclaimers,
  success: actions.getDisclaimersSuccess,
  failure: () => actions.getDisclaimersFailure(),
  message: 'Error fetching the banners',
});
