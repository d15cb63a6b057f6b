/*
 * Gives the list's theme entry, and throws when the theme has none.
 */
import { useThemeComponents } from '@component-factory/base';

export const useExpandableList = () => {
  const { expandableList } = useThemeComponents();
  if (!expandableList) throw new Error('ExpandableList theme missing');
  return expandableList;
};
