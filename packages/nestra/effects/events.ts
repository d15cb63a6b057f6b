import type { PayloadAction } from '@reduxjs/toolkit';
import { call, type Worker } from '@vantor/core/effects';
import { untilRead } from '@vantor/core/reads';
import { put } from 'redux-saga/effects';
import { PAGE_SIZE_EVENTS } from '#records/eventPages.ts';
import type { VaultEvents } from '#records/types.ts';
import { NestraService } from '#service/NestraService.ts';
import type { EventDateGroup, VaultEventsReply } from '#service/replies/index.ts';
import { getAccountById } from '#state/accounts.ts';
import { NestraActions, type OfVault } from '#state/nestraSlice.ts';
import { select } from './select.ts';

/** Fails when none of a page's events can be read: the list would end there, or ask for ever. */
const readPage = async (data: OfVault, pageNumber: number): Promise<VaultEventsReply> => {
  const pagination = { includeTotalItems: true, pageNumber, pageSize: PAGE_SIZE_EVENTS };
  const page = await NestraService.getVaultEventsOperation({ data, pagination });
  const isEmpty = page.data.every(({ eventsDetails }) => eventsDetails.length === 0);
  if (isEmpty && page.pagination.totalItems > (pageNumber - 1) * PAGE_SIZE_EVENTS) throw new Error('The events can’t be read');
  return page;
};

function* selectEvents({ accountId, vaultId }: OfVault): Worker<VaultEvents | undefined> {
  const accounts = yield* select(({ appState }) => appState.nestra.accounts);
  return getAccountById(accounts, accountId)?.vaults.find(({ id }) => id === vaultId)?.events;
}

/** Reads the next older events. */
export const handleGetVaultEvents = untilRead({
  *read({ payload: vault }: PayloadAction<OfVault>): Worker {
    const events = yield* selectEvents(vault);
    if (!events?.paginationInf.hasNextPage) return;
    const page = yield* call(readPage, vault, events.paginationInf.pageNumber + 1);
    yield put(NestraActions.getVaultEventsSuccess({ ...vault, ...page }));
  },
  failure: ({ payload }) => NestraActions.getVaultEventsFailure(payload),
  message: 'Error fetching the events of a vault',
});

/** Reads what is new, from the newest event to the first one that is known; the events are stored together, so that no gap can stay. */
export const handleGetVaultEventsOnRefresh = untilRead({
  *read({ payload: vault }: PayloadAction<OfVault>): Worker {
    const events = yield* selectEvents(vault);
    if (!events) return;
    const known = new Set(Object.values(events.eventGroup.data).flatMap((day) => day.map(({ id }) => id)));
    const isNew = ({ eventsDetails }: EventDateGroup) => !eventsDetails.some(({ id }) => known.has(id));
    const days: EventDateGroup[] = [];
    let pageNumber = 0;
    let page: VaultEventsReply;
    do {
      pageNumber += 1;
      page = yield* call(readPage, vault, pageNumber);
      days.push(...page.data);
    } while (page.pagination.hasNextPage && known.size > 0 && page.data.every(isNew));
    yield put(NestraActions.getVaultEventsOnRefreshSuccess({ ...vault, data: days, pagination: page.pagination }));
  },
  failure: ({ payload }) => NestraActions.getVaultEventsOnRefreshFailure(payload),
  message: 'Error refreshing the events of a vault',
});
