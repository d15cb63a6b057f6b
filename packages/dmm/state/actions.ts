import { accountsSlice } from './accounts/accountsSlice.ts';
import { baseSlice } from './base/baseSlice.ts';
import { budgetsSlice } from './budgets/budgetsSlice.ts';
import { categoriesSlice } from './categories/categoriesSlice.ts';
import { cyclesSlice } from './cycles/cyclesSlice.ts';
import { faqsSlice } from './faqs/faqsSlice.ts';
import { graphsSlice } from './graphs/graphsSlice.ts';
import { paymentsSlice } from './payments/paymentsSlice.ts';
import { pendingOperationsSlice } from './pending-operations/pendingOperationsSlice.ts';
import { subscriptionsSlice } from './subscriptions/subscriptionsSlice.ts';
import { tagsSlice } from './tags/tagsSlice.ts';
import { toastsSlice } from './toasts/toastsSlice.ts';
import { transactionsSlice } from './transactions/transactionsSlice.ts';
import { widgetsSlice } from './widgets/widgetsSlice.ts';
import { globalActions } from './globalActions.ts';

/** Every action of the finance manager, by the slice that owns it. */
export const DMMActions = {
  accounts: accountsSlice.actions,
  base: baseSlice.actions,
  categories: categoriesSlice.actions,
  cycles: cyclesSlice.actions,
  faqs: faqsSlice.actions,
  graphs: graphsSlice.actions,
  payments: paymentsSlice.actions,
  pendingOperations: pendingOperationsSlice.actions,
  subscriptions: subscriptionsSlice.actions,
  tags: tagsSlice.actions,
  toasts: toastsSlice.actions,
  transactions: transactionsSlice.actions,
  widgets: widgetsSlice.actions,
  global: globalActions,
  budgets: budgetsSlice.actions,
};
