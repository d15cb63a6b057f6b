import { type Operations, ServiceError } from '../../operation.ts';
import { customOf, isCategory } from '../categories.ts';
import { accept } from '../commands.ts';
import type { BudgetReply, BudgetWidgetOrderEntry, CategoryBudget, DmmBudget } from '../contracts.ts';
import { type Budget, changeBudgets, currentCycle, type Customer, cyclesOf } from '../Customer.ts';
import { chooseForAll, chooseFrom, cycleId, endOf, inForce } from '../cycles.ts';
import { type Month, timeText } from '../../days.ts';
import { sideEffect } from '../sideEffects.ts';
import { changes, flag, number, optional, readsPayload, records, starts, text, type Visit } from '../visit.ts';

const NOTIFICATION_PERCENTAGE = 80;

const budgetOf = ({ budgets, paydays }: Customer, month: Month): DmmBudget[] => {
  const { budget } = inForce(budgets, month);
  return budget ? [{ cycleId: cycleId(month), budgetEndDate: timeText(endOf(paydays, month)), ...budget }] : [];
};

const budgets = ({ customer }: Visit): BudgetReply => {
  const all = cyclesOf(customer).flatMap((month) => budgetOf(customer, month));
  const [currentBudget] = budgetOf(customer, currentCycle(customer));
  return {
    hasError: false,
    hasBudget: all.length > 0,
    ...(currentBudget && { currentBudget }),
    budgets: all,
    isToShowBudgetOnBoarding: customer.flags.isToPromoteBudgets,
    budgetExceededNotificationPercentage: NOTIFICATION_PERCENTAGE,
  };
};

const readCategoryBudget =
  (customer: Customer) =>
  (budget: Visit['data']): CategoryBudget => {
    const categoryId = text(budget, 'categoryId');
    if (!isCategory(customer, categoryId)) throw new ServiceError('UNKNOWN_CATEGORY', 'There is no such category');
    return {
      categoryId,
      amount: number(budget, 'amount'),
      isActive: true,
      categoryType: customOf(customer, categoryId) ? 'Personalized' : 'Canonical',
    };
  };

/** Starts the change of the budget of all cycles, or of the current one and those to come. */
const acceptBudget = (visit: Visit, change: (budget?: Budget) => Budget | undefined) => {
  const { customer, data } = visit;
  const isForAll = flag(data, 'isToApplyToAllCycles');
  return accept(visit, () => {
    const current = currentCycle(customer);
    const chosen = { budget: change(inForce(customer.budgets, current).budget) };
    customer.budgets = isForAll ? chooseForAll(chosen) : chooseFrom(customer.budgets, current, chosen);
    return { sideEffectOperations: [sideEffect('GetBudget')] };
  });
};

/** The order that the customer chose, then what is new. */
const orderOf = (
  categoryBudgets: CategoryBudget[],
  generalBudget: number,
  chosen: BudgetWidgetOrderEntry[] = [],
): BudgetWidgetOrderEntry[] => {
  const present: BudgetWidgetOrderEntry[] = [
    ...(generalBudget ? [{ budgetType: 'Global', categoryId: '' } as const] : []),
    ...categoryBudgets.map(({ categoryId }) => ({ budgetType: 'Category', categoryId }) as const),
  ];
  const isIn = (list: BudgetWidgetOrderEntry[], id: string) => list.some(({ categoryId }) => categoryId === id);
  return [
    ...chosen.filter(({ categoryId }) => isIn(present, categoryId)),
    ...present.filter(({ categoryId }) => !isIn(chosen, categoryId)),
  ];
};

/** A budget comes whole: what the request leaves out has none. */
const setBudget = starts((visit) => {
  const { customer, data } = visit;
  const generalBudget = optional(data, 'budgetAmount', number) ?? 0;
  const categoryBudgets = (optional(data, 'budgetCategory', records) ?? []).map(readCategoryBudget(customer));
  if (!generalBudget && categoryBudgets.length === 0) throw new ServiceError('MISSING_FIELD', 'A budget needs an amount');
  return acceptBudget(visit, (budget) => ({
    generalBudget,
    categoryBudgets,
    budgetWidgetOrder: orderOf(categoryBudgets, generalBudget, budget?.budgetWidgetOrder),
  }));
});

export const budgetOperations: Operations = {
  GetBudget: readsPayload(budgets),
  CreateBudget: setBudget,
  UpdateBudget: setBudget,

  DeleteBudget: starts((visit) => acceptBudget(visit, () => undefined)),

  SetBudgetsWidgetOrder: changes(({ customer, data }) => {
    const budgetWidgetOrder = records(data, 'budgetsOrder').map((entry): BudgetWidgetOrderEntry => {
      const categoryId = text(entry, 'categoryId');
      return { budgetType: categoryId ? 'Category' : 'Global', categoryId };
    });
    changeBudgets(customer, (budget) => ({ ...budget, budgetWidgetOrder }));
    return { sideEffectOperations: [sideEffect('GetBudget')] };
  }),
  SetHasUsedBudgetFlag: changes(({ customer }) => {
    customer.flags.hasUsedBudgets = true;
  }),
  SetShowBudgetModrawer: changes(({ customer }) => {
    customer.flags.isToPromoteBudgets = false;
  }),
};
