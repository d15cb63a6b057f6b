import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { CreateBudgetByCategoryPage } from './CreateBudgetByCategoryPage.tsx';
import { CreateGeneralBudgetPage } from './CreateGeneralBudgetPage.tsx';
import { OnboardingBudgetsPage } from './OnboardingBudgetsPage.tsx';

export const createBudgetPages = {
  [DMMPaths.DMM_BUDGETS_ONBOARDING]: () => OnboardingBudgetsPage,
  [DMMPaths.DMM_CREATE_GENERAL_BUDGET]: () => CreateGeneralBudgetPage,
  [DMMPaths.DMM_CREATE_BUDGET_BY_CATEGORY]: () => CreateBudgetByCategoryPage,
} satisfies Pages<DmmParamList>;
