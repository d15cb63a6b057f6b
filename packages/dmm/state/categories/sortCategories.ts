import type { NormalizedCollection } from '../normalize.ts';
import type { CategoryDefinition, PersonalizedCategory } from './types.ts';

export type AnyCategory = CategoryDefinition | PersonalizedCategory;
type CustomCategories = NormalizedCollection<PersonalizedCategory>;

/** Compares two categories for a sort: the bank's come first, each kind by name. */
export const sortCanonicalCategoriesFirst = (one: AnyCategory, other: AnyCategory, { ids }: CustomCategories): number =>
  Number(ids.includes(one.id)) - Number(ids.includes(other.id)) || one.name.localeCompare(other.name);

/** Compares two categories for a sort, by the names that the customer's and the given categories have for their ids. */
export const sortCategoriesAlphabetically = (
  one: { id: string },
  other: { id: string },
  customCategories: CustomCategories | undefined,
  definitions: readonly CategoryDefinition[],
): number => {
  const nameOf = ({ id }: { id: string }) =>
    customCategories?.data[id]?.name ?? definitions.find((definition) => definition.id === id)?.name ?? '';
  return nameOf(one).localeCompare(nameOf(other));
};
