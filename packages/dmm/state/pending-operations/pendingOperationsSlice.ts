import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { omit } from 'es-toolkit';
import { addPendingOperationUpdateTransactionCategory } from '../globalActions.ts';
import type { CommandStageStatus, PendingOperation, PendingOperationsState } from './types.ts';

export const pendingOperationsInitialState: PendingOperationsState = { pendingOperations: [] };

export const pendingOperationsSlice = createSlice({
  name: '@@business-app/dmm/pendingOperations',
  initialState: pendingOperationsInitialState,
  reducers: {
    addPendingOperation: (state, { payload }: PayloadAction<PendingOperation>) => {
      state.pendingOperations.push(omit(payload, ['onSuccess', 'onFailure']));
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
    builder.addCase(addPendingOperationUpdateTransactionCategory, (state, { payload: { correlationId } }) => {
      state.pendingOperations.push({ correlationId });
    });
  },
});
