import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { AdvancedFilters } from './filters/AdvancedFilters.tsx';
import { TransactionsListPage } from './page/TransactionsListPage.tsx';
import { TransactionsListSelectedPage } from './selected/TransactionsListSelectedPage.tsx';

export const transactionsPages = {
  [DMMPaths.DMM_TRANSACTIONS_LIST]: () => TransactionsListPage,
  [DMMPaths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE]: () => TransactionsListSelectedPage,
  [DMMPaths.DMM_ADVANCED_FILTERS]: () => AdvancedFilters,
} satisfies Pages<DmmParamList>;
