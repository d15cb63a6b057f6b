import { every, latest, leading, runWorkers, type Worker } from '@vantor/core/effects';
import { fork } from 'redux-saga/effects';
import { NestraActions as actions } from '#state/nestraSlice.ts';
import { handleGetDashboardOperation, handleUpdateVaultDetails } from './dashboard.ts';
import { handleGetVaultEvents, handleGetVaultEventsOnRefresh } from './events.ts';
import { deleteDroppedPhotos, deleteUnsavedPhotos } from './photos.ts';
import * as reads from './reads.ts';
import { handleGetVault, handleOutcomeUnknown, renewOnReturn } from './renewals.ts';
import { handleGetInitOperation } from './start.ts';

/** Answers every request that is made through the store. Changes aren't: their pages wait for the service themselves. */
export function* NestraSagas(): Worker {
  yield* runWorkers([
    latest(actions.getInitOperationRequest, handleGetInitOperation),
    latest(actions.getValidateCustomerOperationRequest, reads.handleGetValidateCustomerOperation),
    latest(actions.getBalancesRequest, reads.handleGetBalances),
    latest(actions.getDashboardRequest, handleGetDashboardOperation),
    leading(actions.getCategoriesImagesNamesSuggestionsRequest, reads.handleGetCategoriesImagesNamesSuggestions),
    latest(actions.getFaqsRequest, reads.handleGetFaqsOperation),
    latest(actions.getAverageMonthlyExpensesOperationRequest, reads.handleGetAverageMonthlyExpensesOperation),
    every(actions.getVaultRequest, handleGetVault),
    every(actions.updateVaultDetails, handleUpdateVaultDetails),
    latest(actions.getVaultEventsRequest, handleGetVaultEvents),
    latest(actions.getVaultEventsOnRefreshRequest, handleGetVaultEventsOnRefresh),
    latest(actions.getDisclaimersRequest, reads.handleGetDisclaimers),
    latest(actions.noteOutcomeUnknown, handleOutcomeUnknown),
    fork(renewOnReturn),
    fork(deleteUnsavedPhotos),
    fork(deleteDroppedPhotos),
  ]);
}
