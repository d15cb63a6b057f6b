import { toCatalogues } from '@component-factory/base/texts';
import { accountsQx } from './accounts.ts';
import { budgetsQx } from './budgets.ts';
import { categoriesQx } from './categories.ts';
import { dashboardQx } from './dashboard.ts';
import { detailsQx } from './details.ts';
import { generalQx } from './general.ts';
import { helpQx } from './help.ts';
import { setupQx } from './setup.ts';
import { transactionsQx } from './transactions.ts';

export const dmmI18nQx = toCatalogues({
  ...generalQx,
  ...accountsQx,
  ...setupQx,
  ...budgetsQx,
  ...categoriesQx,
  ...transactionsQx,
  ...dashboardQx,
  ...detailsQx,
  ...helpQx,
});
