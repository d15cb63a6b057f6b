import { useCurrencyFormatter } from '@component-factory/base';
import { useMonthShort } from '@vantor/core/screen-kit';
import { getUTCDate } from '@vantor/core/utilities';
import { compact, maxBy, minBy, without } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles } from '#categories/CategoriesGroupsTitles.ts';
import { useCycleName } from '#cycles/useCycleName.ts';
import { areArraysEqualIgnoringOrder } from '#filters/areFiltersEqual.ts';
import { selectAccountsData } from '#state/accounts/selectors.ts';
import { selectCategoryNameByIds } from '#state/categories/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { getAllTags } from '#state/tags/selectors.ts';
import { selectSearchedAccountIds } from '../filters/accounts/selectSearchedAccountIds.ts';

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
const useAccounts = ({ accountIds = [] }: TransactionFilters, cycleIds: string[]) => {
  const analysedIds = useSelector((state: DmmRootState) => selectSearchedAccountIds(state, cycleIds));
  const accounts = useSelector((state: DmmRootState) => selectAccountsData(state, accountIds));
  return areArraysEqualIgnoringOrder(accountIds, analysedIds) ? [] : accounts;
};

/** Names the one cycle, or the first and the last. */
const useCycles = ({ cycleIds = [] }: TransactionFilters) => {
  const toName = useCycleName();
  const { toMonthShortFromMonth } = useMonthShort();
  const { data } = useSelector(getContextCycles);
  const cycles = compact(cycleIds.map((cycleId) => data[cycleId]));
  const first = minBy(cycles, ({ startDate }) => Date.parse(startDate));
  const last = maxBy(cycles, ({ startDate }) => Date.parse(startDate));
  if (!first || !last) return undefined;
  return first === last ? toName(first) : [first, last].map((cycle) => toMonthShortFromMonth(cycle.cycleMonth)).join(' - ');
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
  const cycles = useCycles(filters);
  const accounts = useAccounts(filters, cycleIds);
  const amount = useAmount(filters);
  const categoryNames = useSelector((state: DmmRootState) => selectCategoryNameByIds(state, categoryIds));
  const tags = useSelector(getAllTags);
  return [
    ...(cycles ? [{ id: 'cycles', title: cycles, removal: { cycleIds: [] } }] : []),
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
