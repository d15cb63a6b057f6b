import type { RequestState } from '#constants/RequestState.ts';
import type { BudgetReply, BudgetWidgetOrderEntry, DmmBudget } from '#service/replies/categories.ts';
import type { CycleAggregate } from '../cycles/types.ts';
import type { MonthsGraph } from '../graphs/types.ts';
import type { NormalizedCollection } from '../normalize.ts';

export type { CategoryBudget, BudgetWidgetOrderEntry, DmmBudget, BudgetReply } from '#service/replies/categories.ts';

export interface BudgetsOrderPayload {
  budgetsOrder: BudgetWidgetOrderEntry[];
}

export type ExpectedBudget = Pick<DmmBudget, 'cycleId' | 'generalBudget' | 'categoryBudgets'>;

/** What all accounts spent. Without the months, if they didn't come. */
export interface FiguresOfAllAccounts {
  cyclesAggregate: CycleAggregate[];
  twelveMonths?: MonthsGraph;
}

export interface BudgetsState extends BudgetReply {
  requestState: RequestState;
  /** On the budget's page. */
  isToShowCoachMark: boolean;
  hasUsedBudgets: boolean;
  /** Budgets are for all accounts: this is read while the dashboard is limited to some. */
  ofAllAccounts: Omit<FiguresOfAllAccounts, 'cyclesAggregate'> & {
    requestState: RequestState;
    cyclesAggregate: NormalizedCollection<CycleAggregate>;
  };
}
