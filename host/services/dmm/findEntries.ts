import { daysOf, type Entry, entriesOf } from './analyse.ts';
import { createTextTest } from './createTextTest.ts';
import { cycleId } from './cycles.ts';
import { readDay } from '../days.ts';
import type { Movement } from './life.ts';
import { type Data, flag, number, optional, records, text, texts, type Visit } from './visit.ts';

type Test = (entry: Entry) => boolean;

/** A list that is missing or empty lets everything pass. */
const among = (list: string[] | undefined, valuesOf: (entry: Entry) => string[]): Test => {
  if (!list?.length) return () => true;
  const wanted = new Set(list);
  return (entry) => valuesOf(entry).some((value) => wanted.has(value));
};

/** What the service itself left out of the analysis is neither income nor expense. */
const groupsOf = ({ group, excluded }: Entry) => (excluded && excluded !== 'ExcludedByCustomer' ? [] : [group]);

const readTests = (visit: Pick<Visit, 'customer' | 'language'>, filters: Data): Test[] => {
  const { customer } = visit;
  const [least = 0, most = Infinity] = ['minAmount', 'maxAmount'].map((name) => optional(filters, name, number));
  const [from = -Infinity, to = Infinity] = ['startDate', 'endDate'].map((name) => readDay(optional(filters, name, text) ?? ''));
  const group = optional(filters, 'categoryGroup', text);
  const placements = optional(filters, 'transactionIds', records)?.map((placement) => text(placement, 'transactionId'));
  const isToExclude = optional(filters, 'isToExcludeCustomerExcludedTransactions', flag);
  return [
    among(optional(filters, 'cycleIds', texts), ({ cycle }) => [cycleId(cycle)]),
    among(optional(filters, 'accountIds', texts), ({ accountId }) => [accountId]),
    among(optional(filters, 'categoryIds', texts), ({ categoryId }) => [categoryId]),
    among(optional(filters, 'tagIds', texts), ({ tagIds }) => tagIds),
    among(placements, ({ id }) => [id]),
    among(group ? [group] : undefined, groupsOf),
    createTextTest(visit, optional(filters, 'description', text) ?? ''),
    ({ cents }) => Math.abs(cents) / 100 >= least && Math.abs(cents) / 100 <= most,
    (entry) => daysOf(customer, entry).some((day) => day >= from && day <= to),
    ({ excluded }) => !(isToExclude && excluded),
  ];
};

/** The newest first; each has its place for good. */
export const compare = (one: Movement, other: Movement): number =>
  other.day - one.day || other.minute - one.minute || Number(other.id) - Number(one.id);

export const findEntries = (visit: Pick<Visit, 'customer' | 'language'>, filters: Data): Entry[] => {
  const tests = readTests(visit, filters);
  return entriesOf(visit.customer)
    .filter((entry) => tests.every((test) => test(entry)))
    .toSorted(compare);
};
