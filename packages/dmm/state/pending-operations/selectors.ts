import type { DmmRootState } from '../DmmRootState.ts';

export const getPendingOperations = ({ appState }: DmmRootState) => appState.dmm.pendingOperations.pendingOperations;
