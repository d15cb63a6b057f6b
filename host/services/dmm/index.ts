import type { Operations } from '../operation.ts';
import { accountOperations } from './operations/accounts.ts';
import { budgetOperations } from './operations/budgets.ts';
import { categoryOperations } from './operations/categories.ts';
import { cycleOperations } from './operations/cycles.ts';
import { dashboardOperations } from './operations/dashboard.ts';
import { helpOperations } from './operations/help.ts';
import { paymentOperations } from './operations/payments.ts';
import { tagOperations } from './operations/tags.ts';
import { transactionOperations } from './operations/transactions.ts';

export const dmmOperations: Operations = {
  ...dashboardOperations,
  ...accountOperations,
  ...cycleOperations,
  ...transactionOperations,
  ...paymentOperations,
  ...tagOperations,
  ...categoryOperations,
  ...budgetOperations,
  ...helpOperations,
};
