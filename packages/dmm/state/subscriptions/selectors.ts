import type { DmmRootState } from '../DmmRootState.ts';

const selectSubscriptionsEntireState = ({ appState }: DmmRootState) => appState.dmm.subscriptions;
export const getSubscriptions = (state: DmmRootState) => selectSubscriptionsEntireState(state).subscriptions;
export const getSubscriptionsRequestState = (state: DmmRootState) => selectSubscriptionsEntireState(state).requestState;
