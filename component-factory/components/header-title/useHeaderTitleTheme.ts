/*
 * Takes the header title's record from the theme and throws if it is absent, so callers need no
 * check of their own.
 */
import { type HeaderTitleRecord, useThemeComponents } from '@component-factory/base';

export const useHeaderTitleTheme = (): HeaderTitleRecord => {
  const { headerTitle } = useThemeComponents();
  if (!headerTitle) throw new Error('HeaderTitle theme missing');
  return headerTitle;
};
