import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { OffCycleTransactionsPage } from './OffCycleTransactionsPage.tsx';

export const offCyclePages = {
  [DMMPaths.DMM_TRANSACTIONS_OFF_CYCLE]: () => OffCycleTransactionsPage,
} satisfies Pages<DmmParamList>;
