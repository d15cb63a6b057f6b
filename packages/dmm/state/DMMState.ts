import { accountsInitialState } from './accounts/accountsSlice.ts';
import { baseInitialState } from './base/baseSlice.ts';
import { budgetsInitialState } from './budgets/budgetsSlice.ts';
import { categoriesInitialState } from './categories/categoriesSlice.ts';
import { cyclesInitialState } from './cycles/cyclesSlice.ts';
import { faqsInitialState } from './faqs/faqsSlice.ts';
import { graphsInitialState } from './graphs/graphsInitialState.ts';
import { paymentsInitialState } from './payments/paymentsSlice.ts';
import { pendingOperationsInitialState } from './pending-operations/pendingOperationsSlice.ts';
import { subscriptionsInitialState } from './subscriptions/subscriptionsSlice.ts';
import { tagsInitialState } from './tags/tagsSlice.ts';
import { toastsInitialState } from './toasts/toastsSlice.ts';
import { transactionsInitialState } from './transactions/transactionsSlice.ts';
import { widgetsInitialState } from './widgets/widgetsSlice.ts';

/** What the state starts with. */
export const DMMState = {
  accounts: accountsInitialState,
  base: baseInitialState,
  categories: categoriesInitialState,
  cycles: cyclesInitialState,
  faqs: faqsInitialState,
  graphs: graphsInitialState,
  payments: paymentsInitialState,
  pendingOperations: pendingOperationsInitialState,
  subscriptions: subscriptionsInitialState,
  tags: tagsInitialState,
  toasts: toastsInitialState,
  transactions: transactionsInitialState,
  widgets: widgetsInitialState,
  budgets: budgetsInitialState,
};
export type DMMState = typeof DMMState;
