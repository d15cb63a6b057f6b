import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { TransactionDetailPage } from './TransactionDetailPage.tsx';

export const transactionDetailPages = { [DMMPaths.DMM_TRANSACTION_DETAIL]: () => TransactionDetailPage } satisfies Pages<DmmParamList>;
