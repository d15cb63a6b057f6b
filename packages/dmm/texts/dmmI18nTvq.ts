import { toCatalogues } from '@component-factory/base/texts';
import { accounts } from './accounts.ts';
import { budgets } from './budgets.ts';
import { categories } from './categories.ts';
import { dashboard } from './dashboard.ts';
import { details } from './details.ts';
import { general } from './general.ts';
import { help } from './help.ts';
import { setup } from './setup.ts';
import { tags } from './tags.ts';
import { transactions } from './transactions.ts';

export const dmmI18nTvq = toCatalogues({
  ...general,
  ...accounts,
  ...setup,
  ...budgets,
  ...categories,
  ...tags,
  ...transactions,
  ...dashboard,
  ...details,
  ...help,
});
