import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CommandStageStatus } from '../pending-operations/types.ts';
import type { GlobalToastInfo, ToastsState } from './types.ts';

export const toastsInitialState: ToastsState = { globalToastInfo: [], areToastsBlocked: false };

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
    removeGlobalToastInfo: (state, { payload }: PayloadAction<string>) => {
      state.globalToastInfo = state.globalToastInfo.filter(({ correlationId }) => correlationId !== payload);
    },
    updateGlobalToastInfoStatus: ({ globalToastInfo }, { payload }: PayloadAction<CommandStageStatus[]>) => {
      for (const toast of globalToastInfo) {
        Object.assign(
          toast,
          payload.find(({ correlationId }) => correlationId === toast.correlationId),
        );
      }
    },
    updateAreToastsBlocked: (state, { payload }: PayloadAction<{ areToastsBlocked: boolean }>) => {
      state.areToastsBlocked = payload.areToastsBlocked;
    },
  },
});
