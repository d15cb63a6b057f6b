import { accountsInitialState } from './accounts/accountsSlice.ts';
import type { AccountsState } from './accounts/types.ts';
import { baseInitialState } from './base/baseSlice.ts';
import type { BaseState } from './base/types.ts';
import { budgetsInitialState } from './budgets/budgetsSlice.ts';
import type { BudgetsState } from './budgets/types.ts';
import { categoriesInitialState } from './categories/categoriesSlice.ts';
import type { CategoriesState } from './categories/types.ts';
import { cyclesInitialState } from './cycles/cyclesSlice.ts';
import type { CyclesState } from './cycles/types.ts';
import { faqsInitialState } from './faqs/faqsSlice.ts';
import type { FaqsState } from './faqs/types.ts';
import { graphsInitialState } from './graphs/graphsInitialState.ts';
import type { GraphsState } from './graphs/types.ts';
import { paymentsInitialState } from './payments/paymentsSlice.ts';
import type { PaymentsState } from './payments/types.ts';
import { pendingOperationsInitialState } from './pending-operations/pendingOperationsSlice.ts';
import type { PendingOperationsState } from './pending-operations/types.ts';
import { subscriptionsInitialState } from './subscriptions/subscriptionsSlice.ts';
import type { SubscriptionsState } from './subscriptions/types.ts';
import { tagsInitialState } from './tags/tagsSlice.ts';
import type { TagsState } from './tags/types.ts';
import { toastsInitialState } from './toasts/toastsSlice.ts';
import type { ToastsState } from './toasts/types.ts';
import { transactionsInitialState } from './transactions/transactionsSlice.ts';
import type { TransactionsState } from './transactions/types.ts';
import type { WidgetsState } from './widgets/types.ts';
import { widgetsInitialState } from './widgets/widgetsSlice.ts';

export interface DMMState {
  accounts: AccountsState;
  base: BaseState;
  categories: CategoriesState;
  cycles: CyclesState;
  faqs: FaqsState;
  graphs: GraphsState;
  payments: PaymentsState;
  pendingOperations: PendingOperationsState;
  subscriptions: SubscriptionsState;
  tags: TagsState;
  toasts: ToastsState;
  transactions: TransactionsState;
  widgets: WidgetsState;
  budgets: BudgetsState;
}

/** What the state starts with. */
export const DMMState: DMMState = {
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
