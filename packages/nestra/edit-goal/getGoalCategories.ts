import type { Categories, CategoryTable } from '#records/types.ts';

/** What a goal can be. The category that it has comes last when it's none of those that customers choose. */
export const getGoalCategories = ({ custom, default: others }: Categories, categoryId: string): CategoryTable => {
  const own = others.data[categoryId];
  return own ? { ids: [...custom.ids, own.id], data: { ...custom.data, [own.id]: own } } : custom;
};
