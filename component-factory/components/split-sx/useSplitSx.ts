import { type ResponsiveValue, type StyleRecord, type Sx, useResponsiveProp, useResponsiveSxStyles } from '@component-factory/base';

const NONE = {};

/** Separates the properties that a component reads from its responsive styles from the styles themselves. */
export const useSplitSx = <T extends object>(
  sx: T | ResponsiveValue<T> | undefined,
  names: readonly (keyof T & string)[],
): { own: Partial<T>; styles: StyleRecord } => ({
  own: useResponsiveProp<T>(sx ?? (NONE as T), sx && { pick: names }),
  styles: useResponsiveSxStyles(sx as Sx | undefined, { omit: names }) as StyleRecord,
});
