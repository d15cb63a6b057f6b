/*
 * Queues log entries in the state until they are shipped. `addLog` appends, `clearLogs` empties
 * the queue, and the time of the last shipping is set by an action of its own. Only `logs` has a
 * check for stored values, and that check drops bad entries one by one instead of refusing the
 * whole list.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import * as v from 'valibot';
import { type LogEntry, logEntrySchema } from '#logging/LogEntry.ts';
import { BusinessAppSliceName } from './BusinessAppSliceName.ts';
import type { StoredFields } from './StoredFields.ts';

export interface LogState {
  /** Entries waiting to be shipped, oldest first. */
  logs: LogEntry[];
  /** In milliseconds since 1970. */
  lastShippingDate?: number;
}

export const logInitialState: LogState = { logs: [] };

const logSlice = createSlice({
  name: BusinessAppSliceName.LOG,
  initialState: logInitialState,
  reducers: {
    addLog: (state, { payload }: PayloadAction<LogEntry>) => {
      // Appending keeps the oldest entry first; Immer turns the change to the draft into a new
      // state.
      state.logs.push(payload);
    },
    setLastShippingDate: (state, { payload }: PayloadAction<number>) => {
      state.lastShippingDate = payload;
    },
    clearLogs: (state) => {
      // `lastShippingDate` stays as it was.
      state.logs = [];
    },
  },
});

export const LogActions = logSlice.actions;
export const LogReducer = logSlice.reducer;

/** An entry that makes no sense is left out. */
export const storedLogFields: StoredFields<LogState> = {
  logs: v.pipe(
    v.array(v.unknown()),
    v.transform((entries) => entries.filter((entry) => v.is(logEntrySchema, entry))),
  ),
};
