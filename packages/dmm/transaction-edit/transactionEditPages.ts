import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { ChangeTransactionCyclePage } from './cycle/ChangeTransactionCyclePage.tsx';

export const transactionEditPages = {
  [DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE]: () => ChangeTransactionCyclePage,
} satisfies Pages<DmmParamList>;
