import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { addPendingOperationUpdateTransactionCategory, commandEnded } from '../globalActions.ts';
import type { PendingOperation, PendingOperationsState } from './types.ts';

export const pendingOperationsInitialState: PendingOperationsState = { pendingOperations: [] };

export const pendingOperationsSlice = createSlice({
  name: '@@business-app/dmm/pendingOperations',
  initialState: pendingOperationsInitialState,
  reducers: {
    addPendingOperation: (state, { payload }: PayloadAction<PendingOperation>) => {
      state.pendingOperations.push(payload);
    },
    updatePendingOperations: (state, { payload }: PayloadAction<PendingOperation[] | undefined>) => {
      state.pendingOperations = payload ?? [];
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(addPendingOperationUpdateTransactionCategory, (state, { payload: { correlationId } }) => {
        state.pendingOperations.push({ correlationId });
      })
      .addCase(commandEnded, (state, { payload }) => {
        state.pendingOperations = state.pendingOperations.filter(({ correlationId }) => correlationId !== payload.correlationId);
      });
  },
});
