import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { omit } from 'es-toolkit';
import { addPendingOperationUpdateTransactionCategory, commandEnded } from '../globalActions.ts';
import type { CommandStageStatus, PendingOperation, PendingOperationsState } from './types.ts';

export const pendingOperationsInitialState: PendingOperationsState = { pendingOperations: [], commands: {} };

export const pendingOperationsSlice = createSlice({
  name: '@@business-app/dmm/pendingOperations',
  initialState: pendingOperationsInitialState,
  reducers: {
    addPendingOperation: (state, { payload }: PayloadAction<PendingOperation>) => {
      state.pendingOperations.push(omit(payload, ['onSuccess', 'onFailure']));
      state.commands[payload.correlationId] = payload;
    },
    updatePendingOperations: (state, { payload }: PayloadAction<CommandStageStatus[] | undefined>) => {
      state.pendingOperations = payload ?? [];
    },
    /** With the correlation ids. */
    removePendingOperation: (state, { payload }: PayloadAction<string[]>) => {
      state.pendingOperations = state.pendingOperations.filter(({ correlationId }) => !payload.includes(correlationId));
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(addPendingOperationUpdateTransactionCategory, (state, { payload: { correlationId, notIncludeSideEffects } }) => {
        state.pendingOperations.push({ correlationId });
        state.commands[correlationId] = { correlationId, notIncludeSideEffects };
      })
      .addCase(commandEnded, ({ commands }, { payload }) => {
        delete commands[payload.correlationId];
      });
  },
});
