import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { commandEnded } from '../globalActions.ts';
import type { GlobalToastInfo, ToastsState } from './types.ts';

export const toastsInitialState: ToastsState = { globalToastInfo: [], areToastsBlocked: false };

const remove = (state: ToastsState, id: string) => {
  state.globalToastInfo = state.globalToastInfo.filter(({ correlationId }) => correlationId !== id);
};

export const toastsSlice = createSlice({
  name: '@@business-app/dmm/toasts',
  initialState: toastsInitialState,
  reducers: {
    addGlobalToastInfo: ({ globalToastInfo }, { payload }: PayloadAction<GlobalToastInfo>) => {
      const index = globalToastInfo.findIndex(({ correlationId }) => correlationId === payload.correlationId);
      if (index === -1) globalToastInfo.push(payload);
      else globalToastInfo[index] = payload;
    },
    /** With the correlation id. */
    removeGlobalToastInfo: (state, { payload }: PayloadAction<string>) => remove(state, payload),
    updateAreToastsBlocked: (state, { payload }: PayloadAction<{ areToastsBlocked: boolean }>) => {
      state.areToastsBlocked = payload.areToastsBlocked;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(commandEnded, (state, { payload }) => {
      const toast = state.globalToastInfo.find(({ correlationId }) => correlationId === payload.correlationId);
      if (payload.status) Object.assign(toast ?? {}, payload);
      else remove(state, payload.correlationId);
    });
  },
});
