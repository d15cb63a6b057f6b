import { countBy, groupBy, omit, sumBy } from 'es-toolkit';
import { fields, type Operations, ServiceError } from '../../operation.ts';
import { type Entry, entriesOf } from '../analyse.ts';
import { isCategory } from '../categories.ts';
import { acceptChange, chosenEntries, entriesAt } from '../changeMovements.ts';
import { cycleId, readCycleId } from '../cycles.ts';
import { UNCATEGORISED } from '../data/categories.ts';
import { dayOfMonth } from '../../days.ts';
import { compare, findEntries } from '../findEntries.ts';
import type { Movement } from '../life.ts';
import { toTransaction } from '../toTransaction.ts';
import { accountFilter, flag, number, optional, reads, readsPayload, records, starts, text, texts, type Visit } from '../visit.ts';
import { readCycle } from './cycles.ts';

/** Those that are still there. */
const readPlacements = (visit: Visit) => {
  const entries = findEntries(visit, { transactionIds: records(visit.data, 'transactionPlacementIds') });
  return { transactions: entries.map((entry) => toTransaction(visit, entry)) };
};

const PAGE = 20;

/** A page's token is the last transaction before it, whatever has become of that one since. */
const search = (visit: Visit) => {
  const { customer, data } = visit;
  const pagination = optional(data, 'pagination', (source, name) => fields(source, { [name]: 'record' })[name]) ?? {};
  const token = optional(pagination, 'continuationToken', text);
  const last = customer.movements.find(({ id }) => id === token);
  if (token && !last) throw new ServiceError('UNKNOWN_PAGE', 'There is no such page');
  const found = findEntries(visit, data).filter((entry) => !last || compare(last, entry) < 0);
  const page = found.slice(0, optional(pagination, 'minPageSize', number) ?? PAGE);
  return {
    transactions: page.map((entry) => toTransaction(visit, entry)),
    pagination: page.length < found.length ? { continuationToken: page.at(-1)?.id } : {},
  };
};

/** All are counted, as a search lists them; what is left out of the analysis isn't in the sum. */
const statisticsOf = (entries: Entry[]) => ({
  transactionCount: entries.length,
  transactionAmount: sumBy(entries, ({ cents, excluded }) => (excluded ? 0 : cents)) / 100,
});

const dayStatistics = (entries: Entry[]) =>
  Object.entries(groupBy(entries, ({ day }) => dayOfMonth(day))).map(([day, ofDay]) => ({
    day: Number(day),
    statistics: statisticsOf(ofDay),
  }));

const statistics = (visit: Visit) => {
  const isByDay = text(visit.data, 'statisticsGranularity') === 'Day';
  const found = findEntries(visit, omit(visit.data, ['isToExcludeCustomerExcludedTransactions']));
  return {
    globalStatistics: statisticsOf(found),
    cycleStatistics: Object.entries(groupBy(found, ({ cycle }) => cycle)).map(([cycle, entries]) => ({
      cycleId: cycleId(Number(cycle)),
      statistics: statisticsOf(entries),
      dayStatistics: isByDay ? dayStatistics(entries) : undefined,
    })),
  };
};

const isUncategorised = ({ categoryId, excluded }: Entry) => categoryId === UNCATEGORISED && !excluded;

const TWO_DECIMALS = { minimumFractionDigits: 2, maximumFractionDigits: 2 };

const insights = ({ customer, data, language, currency }: Visit) => {
  const brand = text(data, 'brandId');
  const cycleIds = texts(data, 'cycleIds');
  const visits = entriesOf(customer).filter((entry) => entry.brand === brand);
  const inCycle = visits.filter(({ cycle }) => cycleIds.includes(cycleId(cycle)));
  const spent = (entries: Entry[]) => `${(-statisticsOf(entries).transactionAmount).toLocaleString('pt-BR', TWO_DECIMALS)} ${currency}`;
  const words = {
    pt: [`${inCycle.length} pagamentos neste ciclo`, `, num total de ${spent(inCycle)}`, 'Desde sempre', ` gastou aqui ${spent(visits)}`],
    en: [`${inCycle.length} payments in this cycle`, `, ${spent(inCycle)} in all`, 'So far', ` you've spent ${spent(visits)} here`],
  }[language];
  const isRegular = inCycle.length > 1;
  return [
    ...(isRegular ? [{ message: words[0], subMessage: words[1], duration: 6 }] : []),
    ...(visits.length > inCycle.length ? [{ message: words[2], subMessage: words[3], duration: 6 }] : []),
  ];
};

/** The service's own exclusions stand. */
const exclude =
  (isToExclude: boolean) =>
  ({ excluded }: Movement): Partial<Movement> | undefined => {
    if (excluded && excluded !== 'ExcludedByCustomer') return undefined;
    return { excluded: isToExclude ? 'ExcludedByCustomer' : undefined };
  };

export const transactionOperations: Operations = {
  SearchTransactions: readsPayload(search),
  GetTransactions: readsPayload(search),
  GetTransactionsStatistics: readsPayload(statistics),
  GetTransactionsById: readsPayload(readPlacements),
  GetUserTransactionsById: readsPayload(readPlacements),

  GetCycleTransactionsById: readsPayload((visit) => {
    const cycle = readCycle(visit);
    const placements = optional(visit.data, 'cycleTransactionPlacementIds', records) ?? [];
    const entries = entriesOf(visit.customer).filter((entry) => entry.cycle === cycle);
    const cycleTransactionsById = placements.map((placement) => {
      const transactionId = text(placement, 'transactionId');
      const entry = entries.find(({ id }) => id === transactionId);
      return { transactionId, isFoundTransaction: Boolean(entry), transaction: entry && toTransaction(visit, entry) };
    });
    return {
      cycleId: cycleId(cycle),
      cycleTransactionsById: Object.fromEntries(cycleTransactionsById.map((entry) => [entry.transactionId, entry])),
    };
  }),

  GetUncategorizedTransactionsByCycle: readsPayload((visit) => {
    const counts = countBy(entriesOf(visit.customer, accountFilter(visit)).filter(isUncategorised), ({ cycle }) => cycle);
    return {
      categorizationLevelResponse: texts(visit.data, 'cycleIds').map((id) => ({ cycleId: id, count: counts[readCycleId(id)] ?? 0 })),
    };
  }),

  GetUserCategorizationLevel: readsPayload(({ customer }) => {
    const entries = entriesOf(customer);
    return { percentage: Math.round((100 * entries.filter((entry) => !isUncategorised(entry)).length) / entries.length) };
  }),

  GetTransactionDetailInsightsOperation: reads((visit) => ({ insights: insights(visit) })),

  UpdateTransactionCategory: starts((visit) => {
    const { customer, data } = visit;
    const categoryId = text(data, 'toCategoryId');
    if (!isCategory(customer, categoryId)) throw new ServiceError('UNKNOWN_CATEGORY', 'There is no such category');
    const entries = chosenEntries(visit, 'transactionsToUpdateCategory');
    const isForFuture = records(data, 'transactionsToUpdateCategory').some((entry) => optional(entry, 'isForAllTransactions', flag));
    return acceptChange(visit, entries, ({ description }) => {
      if (isForFuture) customer.categoryByPlace.set(description, categoryId);
      return { categoryId, source: 'User' };
    });
  }),

  UpdateTransactionCycle: starts((visit) => {
    const movedTo = readCycle(visit, 'targetContextCycleId');
    return acceptChange(visit, entriesAt(visit.customer, [visit.data]), () => ({ movedTo }));
  }),

  UpdateTransactionsCycle: starts((visit) => {
    const movedTo = readCycle(visit, 'toCycleId');
    return acceptChange(visit, chosenEntries(visit, 'transactionsToUpdateCycle'), () => ({ movedTo }));
  }),

  ExcludeTransactionFromAnalysis: starts((visit) =>
    acceptChange(visit, entriesAt(visit.customer, [visit.data]), exclude(flag(visit.data, 'isToExcludeFromAnalysis'))),
  ),

  ExcludeTransactionsFromAnalysis: starts((visit) =>
    acceptChange(visit, chosenEntries(visit, 'transactionsToExclude'), exclude(flag(visit.data, 'isToExcludeFromAnalysis'))),
  ),
};
