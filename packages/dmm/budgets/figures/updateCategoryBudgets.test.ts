import { updateCategoryBudgets } from './updateCategoryBudgets.ts';

const budgets = [
  { categoryId: 'a', amount: 10, isActive: true },
  { categoryId: 'b', amount: 20, isActive: true },
];

test.each([
  ['another amount', 'b', 40, [budgets[0], { ...budgets[1], amount: 40 }]],
  ['a new category', 'c', 5, [...budgets, { categoryId: 'c', amount: 5 }]],
  ['no budget any more', 'a', 0, [budgets[1]]],
  ['no budget for a category without one', 'c', 0, budgets],
])('%s', (_, categoryId, amount, updated) => expect(updateCategoryBudgets(budgets, categoryId, amount)).toEqual(updated));
