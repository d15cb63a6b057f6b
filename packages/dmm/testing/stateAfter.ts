import type { UnknownAction } from '@reduxjs/toolkit';
import { interfaceInitialState, userInitialState } from '@vantor/core/state';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import type { ContextCycle } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { DMMState } from '#state/DMMState.ts';
import type { DmmDashboardReply } from '#state/GetDmmResponse.ts';
import { getDmmSuccess } from '#state/globalActions.ts';
import { DMMReducer } from '#state/reducer.ts';

// States are made by the actions that make them in the app.

/** The state after these actions, from the start or from an earlier state. */
export const stateAfter = (actions: UnknownAction[], before?: DmmRootState): DmmRootState => ({
  appState: {
    user: userInitialState,
    interface: interfaceInitialState,
    dmm: actions.reduce(DMMReducer, before?.appState.dmm ?? DMMState),
  },
});

export const aCycle = (cycleId: string, accountIds: string[] = []): ContextCycle => ({
  cycleId,
  cycleRenewalDay: 5,
  cycleMonth: 3,
  startDate: '2024-03-05',
  endDate: '2024-04-04',
  contextId: `context of ${cycleId}`,
  accounts: accountIds.map((accountId) => ({ accountId })),
});

/** A customer with a current cycle, "now", and the one before it. */
export const aDashboard = (fields: Partial<DmmDashboardReply> = {}): DmmDashboardReply => ({
  action: GetDmmAction.DASHBOARD,
  accounts: { openBankingAccountsStatus: OpenBankingAccountsStatus.Success },
  contextCycles: { currentCycle: aCycle('now'), previousCycles: [aCycle('before')] },
  ...fields,
});

export const dashboardLoaded = (fields?: Partial<DmmDashboardReply>) => getDmmSuccess({ payload: aDashboard(fields) });
