import type { RequestState } from '#constants/RequestState.ts';
import type { BudgetReply, BudgetWidgetOrderEntry } from '#service/replies/categories.ts';

export type { CategoryBudget, BudgetWidgetOrderEntry, DmmBudget, BudgetReply } from '#service/replies/categories.ts';

export interface BudgetsOrderPayload {
  budgetsOrder: BudgetWidgetOrderEntry[];
}

export interface BudgetsState extends BudgetReply {
  requestState: RequestState;
  /** On the budget's page. */
  isToShowCoachMark: boolean;
  hasUsedBudgets: boolean;
}
