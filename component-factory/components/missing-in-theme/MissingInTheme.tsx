import { Logger, useThemeName } from '@component-factory/base';
import { useEffect } from 'react';

type MissingInThemeProps = { component: string; detail: string };

/** Stands where a component has no entry to draw with: draws nothing and tells the developers. */
export const MissingInTheme = ({ component, detail }: MissingInThemeProps) => {
  const themeName = useThemeName();
  useEffect(() => {
    if (themeName) Logger.assertInTheme(true, component, detail, themeName);
  }, [component, detail, themeName]);
  return null;
};
