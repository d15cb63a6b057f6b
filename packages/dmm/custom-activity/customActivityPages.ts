import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { CustomActivityPage } from './CustomActivityPage.tsx';
import { CustomBudgetWidgetOrderPage } from './CustomBudgetWidgetOrderPage.tsx';

export const customActivityPages = {
  [DMMPaths.DMM_CUSTOM_ACTIVITY]: () => CustomActivityPage,
  [DMMPaths.DMM_CUSTOM_BUDGET_WIDGET_ORDER]: () => CustomBudgetWidgetOrderPage,
} satisfies Pages<DmmParamList>;
