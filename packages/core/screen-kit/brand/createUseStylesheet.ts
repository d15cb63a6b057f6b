import type { DesignSystemTheme } from '@component-factory/base';
import { useState } from 'react';
import { useDesignSystemTheme } from './useDesignSystemTheme.ts';

type Built<S> = { keys: readonly unknown[]; styles: S };

const isBuiltFrom = <S>(built: Built<S> | undefined, keys: readonly unknown[]): built is Built<S> =>
  built?.keys.length === keys.length && keys.every((key, index) => key === built.keys[index]);

/**
 * Makes a component's stylesheet hook. The styles are built again when the theme or one of the given values is
 * another: a list or record that is made anew at each drawing costs a build each time.
 */
export const createUseStylesheet = <A extends [values?: object], S>(build: (theme: DesignSystemTheme, ...values: A) => S) => {
  /** The next component of the same kind, a list's next row, mostly asks for the same. */
  let latest: Built<S> | undefined;

  return (...values: A): S => {
    const theme = useDesignSystemTheme();
    const [own] = useState<{ built?: Built<S> }>(() => ({}));
    const keys = [theme, ...Object.values(values[0] ?? {})];
    if (isBuiltFrom(own.built, keys)) return own.built.styles;
    if (!isBuiltFrom(latest, keys)) latest = { keys, styles: build(theme, ...values) };
    own.built = latest;
    return latest.styles;
  };
};
