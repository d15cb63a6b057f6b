import { groupBy, sortBy, sumBy } from 'es-toolkit';
import { groupOf } from './categories.ts';
import type { Budget, Customer } from './Customer.ts';
import { cycleOf } from './cycles.ts';
import { UNCATEGORISED } from './data/categories.ts';
import { today } from '../days.ts';
import type { Movement } from './life.ts';

/** How much of each budget has been spent: 1 for all of it. */
export interface SpentShares {
  overall?: number;
  /** Of the categories that cost the most. */
  byCategory?: readonly number[];
}

const NOTHING_SPENT = 100;
const sumOf = (movements: Movement[]) => sumBy(movements, ({ cents }) => cents);
const sizeFor = (movements: Movement[], share: number) => Math.round(-sumOf(movements) / 100 / share) || NOTHING_SPENT;

/** Sizes a budget by what the current cycle has cost so far, so that it looks the same on every day of the month. */
export const sizeBudget = (customer: Customer, { overall, byCategory = [] }: SpentShares): Budget | undefined => {
  if (!overall && byCategory.length === 0) return undefined;
  const current = cycleOf(customer.paydays, today());
  const spent = customer.movements.filter(
    ({ day, excluded, categoryId }) =>
      !excluded && cycleOf(customer.paydays, day) === current && groupOf(customer, categoryId) === 'Expenses',
  );
  const categorised = spent.filter(({ categoryId }) => categoryId !== UNCATEGORISED);
  const largest = sortBy(Object.entries(groupBy(categorised, ({ categoryId }) => categoryId)), [([, movements]) => sumOf(movements)]);
  const categoryBudgets = largest.slice(0, byCategory.length).map(([categoryId, movements], index) => ({
    categoryId,
    amount: sizeFor(movements, byCategory[index] ?? 1),
    isActive: true,
    categoryType: 'Canonical' as const,
  }));
  return { generalBudget: overall && sizeFor(spent, overall), categoryBudgets };
};
