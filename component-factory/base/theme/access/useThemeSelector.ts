import { useEffect } from 'react';
import type { ComponentThemes } from '../types.ts';
import { Logger } from './Logger.ts';
import { useThemeComponents, useThemeName } from './useTheme.ts';

/** One entry of the components' records; `componentName` names the asking component where the entry is missing. */
export const useThemeSelector = <T>(
  selector: (components: Partial<ComponentThemes>) => T,
  { componentName }: { componentName?: string } = {},
): T => {
  const themeName = useThemeName();
  const selected = selector(useThemeComponents());
  const isMissing = selected === undefined || selected === null;
  useEffect(() => {
    if (isMissing && componentName !== undefined && themeName !== undefined) Logger.assertTheme([componentName], themeName);
  }, [isMissing, componentName, themeName]);
  return selected;
};
