import { type ComponentType, type FunctionComponent, useEffect, useMemo } from 'react';
import type { ComponentKey, DesignSystemTheme, WithTheme } from '../types.ts';
import { type CustomFallback, FallbackComponent } from './FallbackComponent.tsx';
import { Logger } from './Logger.ts';
import { missingProvider } from './missingProvider.ts';
import { startCase } from './startCase.ts';
import { useTheme } from './useTheme.ts';

type WithoutTheme<P> = P extends unknown ? Omit<P, 'theme'> : never;

const selectTheme = <K extends ComponentKey>({ components, ...core }: DesignSystemTheme, keys: readonly K[]): WithTheme<K> =>
  Object.assign({ core }, Object.fromEntries(keys.map((key) => [key, components[key]])) as Pick<DesignSystemTheme['components'], K>);

/** Hands a component its records of the theme as `theme`, beside the theme's common part as `theme.core`. */
export const withTheme = <K extends ComponentKey = never>(...keys: K[]) => {
  const names = keys.map(startCase);
  return <P extends { theme: WithTheme<K> }>(
    Component: ComponentType<P>,
    fallback?: CustomFallback,
  ): FunctionComponent<WithoutTheme<P>> => {
    const Themed = (props: WithoutTheme<P>) => {
      const theme = useTheme();
      if (!theme) throw missingProvider();
      const { components, themeName } = theme;
      const missing = useMemo(() => keys.filter((key) => !components[key]).map(startCase), [components]);
      useEffect(() => {
        if (missing.length > 0) Logger.assertTheme(missing, themeName);
      }, [missing, themeName]);
      const selected = useMemo(() => selectTheme(theme, keys), [theme]);
      if (missing.length > 0) {
        const warning = `${names.join(' / ')} is not supported in ${themeName}`;
        return <FallbackComponent componentProps={props} CustomFallback={fallback} warningMessage={warning} />;
      }
      return <Component {...({ ...props, theme: selected } as unknown as P)} />;
    };
    Themed.displayName = names[0] ?? '';
    return Themed;
  };
};
