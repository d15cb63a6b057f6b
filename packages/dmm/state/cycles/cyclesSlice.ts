import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';
import { getCyclesAggregateSuccess, getDmmSuccess } from '../globalActions.ts';
import { normalizeContextCycle, normalizeCycleAggregate } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { ContextCycleInfo, ContextCyclesReply, CyclesState, GetContextCyclesResponse } from './types.ts';

export const cyclesInitialState: CyclesState = {
  contextCycleInfo: { contextCycles: { ids: [], data: {} }, nextCycle: {} },
  cyclesAggregate: { ids: [], data: {} },
};

const toContextCycleInfo = (reply: ContextCyclesReply): ContextCycleInfo => ({
  contextCycles: normalizeContextCycle([reply.currentCycle, ...reply.previousCycles]),
  nextCycle: reply.nextCycle ?? {},
  currentCycleAdjustments: reply.currentCycleDateAdjustments,
  nextCycleDateAdjustments: reply.nextCycleDateAdjustments,
});

export const cyclesSlice = createSlice({
  name: '@@business-app/dmm/cycles',
  initialState: cyclesInitialState,
  reducers: {
    getCyclesAggregateRequest: unchanged<AccountFilterRequest>(),
    getCyclesAggregateFailure: unchanged(),
    getContextCyclesRequest: unchanged<AccountFilterRequest>(),
    getContextCyclesSuccess: (state, { payload }: PayloadAction<GetContextCyclesResponse>) => {
      state.contextCycleInfo = toContextCycleInfo(payload.payload);
    },
    getContextCyclesFailure: unchanged(),
  },
  extraReducers: (builder) => {
    builder
      .addCase(getDmmSuccess, (state, { payload: { payload } }) => {
        if (payload.action !== GetDmmAction.DASHBOARD) return;
        state.contextCycleInfo = toContextCycleInfo(payload.contextCycles);
        state.cyclesAggregate = normalizeCycleAggregate(payload.cyclesAggregates?.cyclesAggregate ?? []);
      })
      .addCase(getCyclesAggregateSuccess, (state, { payload }) => {
        state.cyclesAggregate = normalizeCycleAggregate(payload.cyclesAggregate);
      });
  },
});
