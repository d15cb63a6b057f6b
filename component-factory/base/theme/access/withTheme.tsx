/*
 * Binds components to the records of the active theme that they ask for by key. Each call of
 * withTheme prepares the names and a cached reader once; at render the wrapper takes the theme
 * from context, throws without one, and shows either the component with its records or a fallback
 * with a logged note.
 */
import { pick } from 'es-toolkit';
import { type ComponentType, type FunctionComponent, useEffect } from 'react';
import type { ComponentKey, DesignSystemTheme, ThemeName, WithTheme } from '../types.ts';
import { type CustomFallback, FallbackComponent } from './FallbackComponent.tsx';
import { Logger } from './Logger.ts';
import { missingProvider } from './missingProvider.ts';
import { oncePerTheme } from './oncePerTheme.ts';
import { startCase } from './startCase.ts';
import { useTheme } from './useTheme.ts';

/**
 * Distributes over a union of props, so that each member loses its theme and the union keeps its
 * shape.
 */
type WithoutTheme<P> = P extends unknown ? Omit<P, 'theme'> : never;

/**
 * Cached here, so that components with different keys share one core object for each theme.
 */
const coreOf = oncePerTheme(({ components: _components, ...core }: DesignSystemTheme) => core);

const selectTheme = <K extends ComponentKey>(theme: DesignSystemTheme, keys: readonly K[]): WithTheme<K> =>
  Object.assign({ core: coreOf(theme) }, pick(theme.components, [...keys]));

/** A component of its own, so that those with their records need no effect. */
const MissingNote = ({ records, themeName }: { records: readonly string[]; themeName: ThemeName }) => {
  // The list comes from the cached reading and keeps its identity, so a plain new render does not
  // log again.
  useEffect(() => Logger.assertTheme(records, themeName), [records, themeName]);
  return null;
};

/** Hands a component its records of the theme as `theme`, beside the theme's common part as `theme.core`. */
export const withTheme = <K extends ComponentKey = never>(...keys: K[]) => {
  const names = keys.map(startCase);
  const read = oncePerTheme((theme: DesignSystemTheme) => ({
    selected: selectTheme(theme, keys),
    missing: names.filter((_, index) => !theme.components[keys[index] as K]),
  }));
  return <P extends { theme: WithTheme<K> }>(
    Component: ComponentType<P>,
    fallback?: CustomFallback,
  ): FunctionComponent<WithoutTheme<P>> => {
    const Themed = (props: WithoutTheme<P>) => {
      const theme = useTheme();
      if (!theme) throw missingProvider();
      const { selected, missing } = read(theme);
      // The theme is spread last, so one among the caller's props cannot replace the selected
      // records.
      if (missing.length === 0) return <Component {...({ ...props, theme: selected } as unknown as P)} />;
      // One missing record is enough for the fallback; this text names all the keys, while the
      // logged note lists just the missing ones.
      const warning = `${names.join(' / ')} is not supported in ${theme.themeName}`;
      return (
        <>
          <MissingNote records={missing} themeName={theme.themeName} />
          <FallbackComponent componentProps={props} CustomFallback={fallback} warningMessage={warning} />
        </>
      );
    };
    Themed.displayName = names[0] ?? '';
    return Themed;
  };
};
