import { useCurrencyFormatter } from '@component-factory/base';
import { getUTCDate } from '@vantor/core/utilities';
import { without } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles } from '#categories/CategoriesGroupsTitles.ts';
import { areArraysEqualIgnoringOrder } from '#filters/areFiltersEqual.ts';
import { selectAccountsCycles, selectAccountsData, selectAccountsWithoutManagementAccounts } from '#state/accounts/selectors.ts';
import { selectCategoryNameByIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { getAllTags } from '#state/tags/selectors.ts';

/** One of the filters in force. */
export interface ActiveFilter {
  id: string;
  /** Absent while its name isn't known. */
  title?: string;
  /** What to change in the filters to remove it. */
  removal: TransactionFilters;
}

const toDay = (date: string) => {
  const day = getUTCDate(date);
  return `${day.getUTCDate()}/${day.getUTCMonth() + 1}`;
};

/** The accounts that a search is narrowed to; none when they are all that its cycles analyse. */
const useAccounts = ({ accountIds = [] }: TransactionFilters, cyclesIds: string[]) => {
  const analysedIds = useSelector((state: DmmRootState) =>
    selectAccountsWithoutManagementAccounts(state, { accountsIds: selectAccountsCycles(state, { cyclesIds }) }),
  );
  const accounts = useSelector((state: DmmRootState) => selectAccountsData(state, accountIds));
  return areArraysEqualIgnoringOrder(accountIds, analysedIds) ? [] : accounts;
};

const useAmount = ({ amount: { min, max } = {} }: TransactionFilters) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  if (!min && !max) return undefined;
  const limits = [min, max].flatMap((limit) => (limit ? toCurrency(limit) : []));
  const sign = min ? '>=' : '<=';
  return `${min && max ? limits.join(' - ') : `${sign} ${limits[0]}`} ${t('DMM.suffixValue')}`;
};

/** Names the filters in force one by one, in the order in which they are shown. */
export const useActiveFilters = (filters: TransactionFilters, cycleIds: string[]): ActiveFilter[] => {
  const { t } = useTranslation();
  const { accountIds = [], categoryIds = [], tagIds = [], dates, categoryGroup } = filters;
  const accounts = useAccounts(filters, cycleIds);
  const amount = useAmount(filters);
  const categoryNames = useSelector((state: DmmRootState) => selectCategoryNameByIds(state, categoryIds));
  const tags = useSelector(getAllTags);
  return [
    ...accounts.map(({ id, name }) => ({ id: `account-${id}`, title: name, removal: { accountIds: without(accountIds, id) } })),
    ...(amount ? [{ id: 'amount', title: amount, removal: { amount: undefined } }] : []),
    ...(dates?.startDate && dates.endDate
      ? [{ id: 'dates', title: `${toDay(dates.startDate)} - ${toDay(dates.endDate)}`, removal: { dates: undefined } }]
      : []),
    ...(categoryGroup ? [{ id: 'group', title: t(CategoriesGroupsTitles[categoryGroup]), removal: { categoryGroup: undefined } }] : []),
    ...categoryIds.map((id, index) => ({
      id: `category-${id}`,
      title: categoryNames[index],
      removal: { categoryIds: without(categoryIds, id) },
    })),
    ...tagIds.map((id) => ({ id: `tag-${id}`, title: tags[id], removal: { tagIds: without(tagIds, id) } })),
  ];
};
