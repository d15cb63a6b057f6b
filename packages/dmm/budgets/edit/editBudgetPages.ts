import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { EditBudgetsPage } from './EditBudgetsPage.tsx';

export const editBudgetPages = { [DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY]: () => EditBudgetsPage } satisfies Pages<DmmParamList>;
