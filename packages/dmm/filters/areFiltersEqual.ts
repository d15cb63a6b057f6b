import { isEqual } from 'es-toolkit';
import type { TransactionFilters } from '#state/searches/types.ts';

type Value = string | number | undefined;

/** Absent and empty text mean the same: not set. */
export const isValueEqualOrEmpty = (one: Value, other: Value): boolean => (one ?? '') === (other ?? '');

export const areArraysEqualIgnoringOrder = (one: string[] = [], other: string[] = []): boolean =>
  isEqual([...one].sort(), [...other].sort());

const LISTS = ['cycleIds', 'accountIds', 'categoryIds', 'tagIds'] as const;
const valuesOf = ({ searchText, dates, amount, limit, categoryGroup }: TransactionFilters): Value[] => [
  searchText,
  dates?.startDate,
  dates?.endDate,
  amount?.min,
  amount?.max,
  limit,
  categoryGroup,
];

/** Whether two records describe the same search. */
export const areFiltersEqual = (one: TransactionFilters = {}, other: TransactionFilters = {}): boolean => {
  const otherValues = valuesOf(other);
  return (
    LISTS.every((field) => areArraysEqualIgnoringOrder(one[field], other[field])) &&
    valuesOf(one).every((value, index) => isValueEqualOrEmpty(value, otherValues[index]))
  );
};
