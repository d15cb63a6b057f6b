import type { DmmRootState } from '../DmmRootState.ts';

export const getGlobalToastInfo = ({ appState }: DmmRootState) => appState.dmm.toasts.globalToastInfo;
