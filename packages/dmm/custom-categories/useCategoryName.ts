import { capitalize } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getCustomCategories } from '#state/categories/selectors.ts';

/** What is wrong with a name; the codes end the keys of the texts that say so. */
export const CustomCategoryInputState = { EMPTY: 'error', CATEGORY_EXISTS: 'errorExist' } as const;
export type CustomCategoryInputState = (typeof CustomCategoryInputState)[keyof typeof CustomCategoryInputState];

/** "fOOD aND dRINKS" becomes "Food and drinks". */
export const formatLetterCase = (text: string): string =>
  text
    .split(' ')
    .map((word, index) => (index === 0 ? capitalize(word) : `${word.slice(0, 1)}${word.slice(1).toLowerCase()}`))
    .join(' ');

const toComparable = (name: string) => name.trim().toLowerCase();

interface CategoryNameOptions {
  name?: string;
  /** Of the category that has the name already. */
  categoryId?: string;
}

/** The name that the customer gives a category of their own. */
export const useCategoryName = ({ name: firstName = '', categoryId }: CategoryNameOptions) => {
  const categories = Object.values(useSelector(getCustomCategories).data);
  const [typed, setTyped] = useState(firstName);
  const [error, setError] = useState<CustomCategoryInputState>();

  const findError = (name: string) => {
    const comparable = toComparable(name);
    if (!comparable) return CustomCategoryInputState.EMPTY;
    const isTaken = categories.some((category) => category.id !== categoryId && toComparable(category.name) === comparable);
    return isTaken ? CustomCategoryInputState.CATEGORY_EXISTS : undefined;
  };
  /** Says what is wrong from now on, and answers whether all is well. */
  const judge = (text = typed): boolean => {
    const found = findError(text);
    setError(found);
    return !found;
  };
  const change = (text: string) => {
    const next = formatLetterCase(text.trimStart());
    judge(next);
    setTyped(next);
  };
  const clear = () => {
    setTyped('');
    setError(undefined);
  };
  return { typed, name: typed.trim(), error, change, clear, judge };
};
