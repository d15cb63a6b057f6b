import { isAnyOf } from '@reduxjs/toolkit';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { call, raceWithTimeout, type Worker } from '@vantor/core/effects';
import { listenForReturns, until, untilRead, waitForService } from '@vantor/core/reads';
import { isEqual } from 'es-toolkit';
import type { Action } from 'redux';
import { call as run, put, take } from 'redux-saga/effects';
import { clearOldChanges, LONGEST } from '#service/lostChange.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions as actions } from '#state/nestraSlice.ts';
import { select } from './select.ts';

// What is shown is read by the page in front, through `useRenewal`. When that is due beside the customer's own steps is decided here.

/** Another session may have changed anything while the customer was away. Beside the other flows there is nothing to renew. */
export function* renewOnReturn(): Worker {
  const returns = listenForReturns();
  try {
    for (;;) {
      yield take(returns);
      if (yield* select(({ appState }) => appState.nestra.initialInformation)) yield put(actions.renewRequest());
    }
  } finally {
    returns.close();
  }
}

/** Polling with a growing backoff: whoever looks the change up reads the vaults, and what is slow isn't asked for again before its answer. */
function* renewEverMoreSeldom(): Worker {
  const start = Date.now();
  for (;;) {
    yield take(actions.getDashboardSuccess);
    yield* waitForService(start);
    yield put(actions.renewRequest());
  }
}

/** Until that time is over, no answer tells that the change isn't made. */
export function* handleOutcomeUnknown(): Worker {
  yield* raceWithTimeout(run(renewEverMoreSeldom), LONGEST);
  yield put(actions.renewRequest());
  yield take(actions.getDashboardSuccess);
  yield put(actions.noteOutcomeSettled());
  void clearOldChanges();
  void NativeBridgeAccounts.refreshAccountsAsync();
}

type VaultRequest = ReturnType<typeof actions.getVaultRequest>;
const isChange = isAnyOf(actions.getVaultRequest, actions.noteVaultClosed);

/** The vault has changed again, or may have, or its account's vaults have all been read since. */
const isOutdated = (event: Action, { payload }: VaultRequest): boolean => {
  if (isChange(event)) return isEqual(event.payload, payload);
  if (actions.noteOutcomeUnknown.match(event)) return event.payload.accountId === payload.accountId;
  if (!actions.getDashboardSuccess.match(event)) return actions.getInitOperationRequest.match(event);
  return event.payload.accountId === payload.accountId && !event.payload.dashboard.areVaultsMissing;
};

/** Reads a vault that was just changed until the service answers. Whoever waits for that goes on after the first try. */
export const handleGetVault = until(isOutdated)(
  untilRead({
    *read({ payload, meta }: VaultRequest): Worker {
      try {
        const [vault] = (yield* call(NestraService.getVaultList, payload)).data;
        yield put(vault ? actions.updateVaultDetails({ accountId: payload.accountId, vault }) : actions.noteVaultClosed(payload));
      } finally {
        meta.onTried?.();
      }
    },
    failure: ({ payload }) => actions.noteVaultLate(payload),
    message: 'Error fetching a vault',
  }),
);
