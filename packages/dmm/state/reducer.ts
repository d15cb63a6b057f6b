import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { compact, mapValues } from 'es-toolkit';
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
import { type Expected, followChanges, type ShownState } from './expected.ts';
import { NONE } from './none.ts';
import { isQuiet } from './quietly.ts';

const slices = {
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
};
const reduceTold: Reducer<DMMState> = combineReducers(slices);

const getChanges = (list: readonly Expected[]) => compact(list.map(({ change }) => change));

/** Whatever happens, happens to what the service has told. What is expected is laid over it anew. */
export const DMMReducer: Reducer<ShownState> = (state, action) => {
  if (state && isQuiet(action)) return state;
  const before = state?.told ?? state;
  const listed = state?.expected ?? NONE;
  const { expected, made } = followChanges(listed, action);
  const told = getChanges(made).reduce(reduceTold, reduceTold(before, action));
  if (expected.length === 0) return told;
  if (state && told === before && expected === listed) return state;
  const changes = getChanges(expected);
  const show = <Slice>(slice: Slice, name: keyof DMMState): Slice =>
    state && expected === listed && slice === before?.[name]
      ? (state[name] as Slice)
      : changes.reduce(slices[name] as unknown as Reducer<Slice>, slice);
  return { ...(mapValues(told, show) as DMMState), told, expected };
};
