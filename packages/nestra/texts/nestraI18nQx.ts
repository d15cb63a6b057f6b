import { toCatalogues } from '@component-factory/base/texts';
import { dashboardQx } from './dashboard.ts';
import { generalQx } from './general.ts';
import { goalsQx } from './goals.ts';
import { manageGoalQx } from './manageGoal.ts';
import { onboardingQx } from './onboarding.ts';
import { operationsQx } from './operations.ts';
import { rulesQx } from './rules.ts';

export const nestraI18nQx = toCatalogues({
  ...generalQx,
  ...onboardingQx,
  ...dashboardQx,
  ...goalsQx,
  ...operationsQx,
  ...manageGoalQx,
  ...rulesQx,
});
