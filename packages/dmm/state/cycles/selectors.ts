import { createSelector } from '@reduxjs/toolkit';
import { isEqual } from 'es-toolkit';
import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { getSelectedCycleId, selectSelectedCycleId } from '../base/selectors.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { NONE } from '../none.ts';
import { perArgument } from '../perArgument.ts';
import type { CategoryAggregate, CycleAggregateInfo } from './types.ts';

export const selectCyclesEntireState = ({ appState }: DmmRootState) => appState.dmm.cycles;
export const getContextCycleInfo = (state: DmmRootState) => selectCyclesEntireState(state).contextCycleInfo;
export const getCyclesAggregate = (state: DmmRootState) => selectCyclesEntireState(state).cyclesAggregate;
export const getContextCycles = (state: DmmRootState) => getContextCycleInfo(state).contextCycles;
export const getNextCycle = (state: DmmRootState) => getContextCycleInfo(state).nextCycle;
/** The current cycle's first. */
export const getAllCycleIds = (state: DmmRootState) => getContextCycles(state).ids;

export const selectSpentAmount = (state: DmmRootState, cycleId: string) => getCyclesAggregate(state).data[cycleId]?.spentAmount ?? 0;

/** A cycle's figures by category, in the order of the service. */
export const selectCategoriesOfCycle = (state: DmmRootState, cycleId: string): CategoryAggregate[] =>
  getCyclesAggregate(state).data[cycleId]?.categories ?? NONE;
export const selectCategoriesOfSelectedCycle = (state: DmmRootState) => selectCategoriesOfCycle(state, getSelectedCycleId(state));

/** Absent when nothing was spent. */
export const selectSpentAmountByCategory = (state: DmmRootState, { cycleId, categoryId }: { cycleId: string; categoryId: string }) =>
  selectCategoriesOfCycle(state, cycleId).find(({ id }) => id === categoryId)?.spentAmount;

export const selectSelectedCycleContext = (state: DmmRootState) => getContextCycles(state).data[selectSelectedCycleId(state)];
export const selectSelectedCycleContextId = (state: DmmRootState) => selectSelectedCycleContext(state)?.contextId;
export const selectStartDateByCycle = (state: DmmRootState, { cycleId }: { cycleId: string }) =>
  getContextCycles(state).data[cycleId]?.startDate;
export const selectEndDateByCycle = (state: DmmRootState, { cycleId }: { cycleId: string }) =>
  getContextCycles(state).data[cycleId]?.endDate;

const withoutHistory: CycleAggregateInfo = { cycleId: '', incomeAmount: 0, spentAmount: 0, savedAmount: 0, noHistory: true };

/** What was received, spent and saved in a cycle. */
export const selectCycleAggregateInfo = perArgument(({ cycleId }: { cycleId: string | null }) =>
  createSelector(
    [getContextCycles, getCyclesAggregate],
    (contextCycles, aggregates): CycleAggregateInfo | null => {
      if (cycleId === null) return null;
      const cycle = contextCycles.data[cycleId];
      if (!cycle) return withoutHistory;
      const { incomeAmount = 0, spentAmount = 0, categories = [] } = aggregates.data[cycleId] ?? {};
      const savings = categories.find(({ id }) => id === INVESTMENT_AND_SAVINGS_ID);
      return {
        cycleId,
        incomeAmount,
        spentAmount,
        savedAmount: savings?.spentAmount ?? 0,
        noHistory: false,
        cycleMonth: cycle.cycleMonth,
        startDate: cycle.startDate,
      };
    },
    { memoizeOptions: { resultEqualityCheck: isEqual } },
  ),
);
