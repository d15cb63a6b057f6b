import { isAnyOf } from '@reduxjs/toolkit';
import { call, type Reading, type Worker } from '@vantor/core/effects';
import { until, untilRead } from '@vantor/core/reads';
import { isEqual } from 'es-toolkit';
import type { Action } from 'redux';
import { put } from 'redux-saga/effects';
import { NestraService } from '#service/NestraService.ts';
import { NestraActions as actions, type OfVault, type OnTried } from '#state/nestraSlice.ts';

interface RenewalRequest<Payload> {
  type: string;
  payload: Payload;
  meta: { onTried?: OnTried };
}

/** Reads what was changed until the service answers. Whoever waits for that goes on after the first try. */
const createRenewer = <Payload, Reply>({ read, success, failure, message }: Reading<Payload, Reply>) =>
  untilRead({
    *read({ payload, meta }: RenewalRequest<Payload>): Worker {
      try {
        yield put(success(yield* call(read, payload), payload));
      } finally {
        meta.onTried?.();
      }
    },
    failure: ({ payload }) => failure(payload),
    message,
  });

const isChange = isAnyOf(actions.getVaultRequest, actions.noteVaultClosed);

/** The vault has changed again, or may have, or its account's vaults have all been read since. */
const isOutdated = (event: Action, { payload }: RenewalRequest<OfVault>): boolean => {
  if (isChange(event)) return isEqual(event.payload, payload);
  if (actions.noteOutcomeUnknown.match(event)) return event.payload.accountId === payload.accountId;
  if (!actions.getDashboardSuccess.match(event)) return actions.getInitOperationRequest.match(event);
  return event.payload.accountId === payload.accountId && !event.payload.dashboard.areVaultsMissing;
};

export const handleGetVault = until(isOutdated)(
  createRenewer({
    read: async (vault: OfVault) => {
      const { data } = await NestraService.getVaultList(vault);
      if (!data[0]) throw new Error('The answer lacks the vault');
      return data[0];
    },
    success: (vault, { accountId }) => actions.updateVaultDetails({ accountId, vault }),
    failure: actions.noteVaultLate,
    message: 'Error fetching a vault',
  }),
);

export const handleGetBalances = createRenewer({
  read: NestraService.getInitOperation,
  success: actions.getBalancesSuccess,
  failure: () => actions.getBalancesFailure(),
  message: 'Error fetching the balances',
});
