import { combineReducers, type Reducer } from '@reduxjs/toolkit';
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
import type { DMMState } from './DMMState.ts';

export const DMMReducer: Reducer<DMMState> = combineReducers({
  accounts: accountsSlice.reducer,
  base: baseSlice.reducer,
  categories: categoriesSlice.reducer,
  cycles: cyclesSlice.reducer,
  faqs: faqsSlice.reducer,
  graphs: graphsSlice.reducer,
  payments: paymentsSlice.reducer,
  pendingOperations: pendingOperationsSlice.reducer,
  subscriptions: subscriptionsSlice.reducer,
  tags: tagsSlice.reducer,
  toasts: toastsSlice.reducer,
  transactions: transactionsSlice.reducer,
  widgets: widgetsSlice.reducer,
  budgets: budgetsSlice.reducer,
});
