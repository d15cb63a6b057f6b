import { toCatalogues } from '@component-factory/base/texts';
import { dashboard } from './dashboard.ts';
import { general } from './general.ts';
import { goals } from './goals.ts';
import { manageGoal } from './manageGoal.ts';
import { onboarding } from './onboarding.ts';
import { operations } from './operations.ts';
import { rules } from './rules.ts';

export const nestraI18nTvq = toCatalogues({ ...general, ...onboarding, ...dashboard, ...goals, ...operations, ...manageGoal, ...rules });
