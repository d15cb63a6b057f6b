import type { DesignSystemTheme } from '@component-factory/base';
import { useDesignSystemTheme } from './useDesignSystemTheme.ts';
import { useIsFirstBrand } from './useIsFirstBrand.ts';

type ByBrand<F> = { tvq: F; qx: F };

/** A hook with a variant for each brand. The brand never changes while the module runs. */
export const createMultiAppHook =
  <A extends unknown[], R>({ tvq, qx }: ByBrand<(...args: A) => R>) =>
  (...args: A): R => {
    const useVariant = useIsFirstBrand() ? tvq : qx;
    return useVariant(...args);
  };

/** A hook that reads a value of the theme, each brand in its own way. */
export const createMultiAppThemeHook = <R>({ tvq, qx }: ByBrand<(theme: DesignSystemTheme) => R>) => {
  const useVariant = createMultiAppHook({ tvq, qx });
  return (): R => useVariant(useDesignSystemTheme());
};
