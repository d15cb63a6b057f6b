/*
 * Makes up the sample customer's latest transactions, all in the current cycle and on one account.
 * Days count from the start of the cycle, so day 30 is 24 January 2023. The amounts of a day match
 * that day's entry in SPENT in cycles.ts: 86.35 and 20 make 106.35 on day 30, and 40 and 32.4 make
 * 72.4 on day 28.
 */
import { CategorizationSource } from '#enums/CategorizationSource.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryType } from '#enums/CategoryType.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { getCategoryName } from './categories.ts';
import { CURRENT_CYCLE_ID, dateOf } from './cycles.ts';
import type { Language } from './Language.ts';

/** The latest first. */
const TRANSACTIONS = [
  { day: 30, amount: -86.35, categoryId: '9', description: { pt: 'Compra Supermercado', en: 'Supermarket Purchase' } },
  { day: 30, amount: -20, categoryId: '10', description: { pt: 'Almoço', en: 'Lunch' } },
  { day: 29, amount: -104.3, categoryId: '9', description: { pt: 'Compra Supermercado', en: 'Supermarket Purchase' } },
  { day: 28, amount: -40, categoryId: '18', description: { pt: 'Farmácia', en: 'Pharmacy' } },
  { day: 28, amount: -32.4, categoryId: '8', description: { pt: 'Passe mensal', en: 'Monthly travel pass' } },
];

/**
 * Keeps the order of the table, and numbers the ids by it. Type and group are the same for each
 * row, so the table may hold only spending in the bank's own categories; income would end up among
 * the expenses.
 */
export const createTransactions = (accountId: string, language: Language): DmmTransaction[] =>
  TRANSACTIONS.map(({ day, amount, categoryId, description }, index) => ({
    id: `sample-${index}`,
    description: description[language],
    amount,
    currency: 'EUR',
    date: dateOf(day),
    customerFacingDate: dateOf(day),
    accountId,
    cycleId: CURRENT_CYCLE_ID,
    categoryId,
    category: {
      categoryId,
      name: getCategoryName(categoryId, language),
      type: CategoryType.Canonical,
      group: CategoryGroup.Expenses,
      source: CategorizationSource.CategorizationEngine,
    },
    excludedFromAnalysis: false,
    tagIds: [],
  }));
