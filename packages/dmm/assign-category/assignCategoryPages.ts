/*
 * Maps four routes of the category assignment flow to functions that return their page components,
 * so a component is handed over only when its entry is called. The satisfies check holds the map
 * to DmmParamList while the export keeps its own exact keys.
 */
import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { AssignCategoryPage } from './AssignCategoryPage.tsx';
import { CategorizationConclusionPage } from './conclusion/CategorizationConclusionPage.tsx';
import { CategorizationEmptyStatePage } from './conclusion/CategorizationEmptyStatePage.tsx';
import { UncategorizedTransactionsSelectionPage } from './selection/UncategorizedTransactionsSelectionPage.tsx';

export const assignCategoryPages = {
  [DMMPaths.DMM_ASSIGN_CATEGORY]: () => AssignCategoryPage,
  [DMMPaths.DMM_CATEGORIZATION_CONCLUSION]: () => CategorizationConclusionPage,
  [DMMPaths.DMM_CATEGORIZATION_EMPTY_STATE]: () => CategorizationEmptyStatePage,
  [DMMPaths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION]: () => UncategorizedTransactionsSelectionPage,
} satisfies Pages<DmmParamList>;
