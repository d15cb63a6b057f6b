import type { BudgetType } from '#constants/BudgetType.ts';
import type { RequestState } from '#constants/RequestState.ts';
import type { CategoryType } from '#enums/CategoryType.ts';

export interface CategoryBudget {
  categoryId: string;
  amount?: number;
  isActive?: boolean;
  categoryType?: CategoryType;
}

export interface BudgetWidgetOrderEntry {
  budgetType: BudgetType;
  /** Empty for the budget of the whole cycle. */
  categoryId: string;
}

/** The budget of one cycle. */
export interface DmmBudget {
  cycleId: string;
  /** Of the whole cycle; absent or 0 for none. */
  generalBudget?: number;
  categoryBudgets?: CategoryBudget[];
  /** Of the cards in the dashboard's widget. */
  budgetWidgetOrder?: BudgetWidgetOrderEntry[];
  /** Read from the current budget only. */
  budgetEndDate?: string;
}

export interface BudgetReply {
  hasError?: boolean;
  hasBudget?: boolean;
  currentBudget?: DmmBudget;
  budgets?: DmmBudget[];
  isToShowBudgetOnBoarding?: boolean;
  budgetExceededNotificationPercentage?: number;
}

export interface BudgetsOrderPayload {
  budgetsOrder: BudgetWidgetOrderEntry[];
}

export interface BudgetsState extends BudgetReply {
  requestState: RequestState;
  /** On the budget's page. */
  isToShowCoachMark: boolean;
  hasUsedBudgets: boolean;
}
