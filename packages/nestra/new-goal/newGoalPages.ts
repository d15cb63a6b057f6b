import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { AmountPage } from './amount/AmountPage.tsx';
import { CategoriesPage } from './categories/CategoriesPage.tsx';
import { ConclusionPage } from './conclusion/ConclusionPage.tsx';
import { DecideLaterConclusionPage } from './conclusion/DecideLaterConclusionPage.tsx';
import { NewGoalDate } from './date/NewGoalDate.tsx';
import { NameImagePage } from './name-image/NameImagePage.tsx';

export const newGoalPages = {
  [NestraPaths.NESTRA_NEW_GOAL_CATEGORIES]: () => CategoriesPage,
  [NestraPaths.NESTRA_NEW_GOAL_NAME_IMAGE]: () => NameImagePage,
  [NestraPaths.NESTRA_NEW_GOAL_AMOUNT]: () => AmountPage,
  [NestraPaths.NESTRA_NEW_GOAL_DATE]: () => NewGoalDate,
  [NestraPaths.NESTRA_NEW_GOAL_CONCLUSION]: () => ConclusionPage,
  [NestraPaths.NESTRA_DECIDE_LATER_CONCLUSION]: () => DecideLaterConclusionPage,
} satisfies Pages<NestraParamList>;
