import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DetailBudgetPage } from './DetailBudgetPage.tsx';

export const detailBudgetPages = { [DMMPaths.DMM_BUDGET_DETAIL]: () => DetailBudgetPage } satisfies Pages<DmmParamList>;
