import { ConvertPxToNumber, useDesignSystemTheme, useStatusBarHeight } from '@vantor/core/screen-kit';

/** The heights that the vault's header and the list beneath it share. */
export const measures = (statusBarHeight: number, headerBarHeight: number) => ({
  /** Of the resting header, and of the empty band at the top of the list. */
  minHeaderHeight: 318 + statusBarHeight,
  /** Of the band below the goal. */
  gradientHeight: 40,
  /** Between the goal and that band. */
  distOverHeader: 24,
  /** Of the collapsed header. */
  statusBarAndHeaderHeight: statusBarHeight + headerBarHeight,
});

export const useMeasures = () => {
  const { spacing } = useDesignSystemTheme();
  return measures(useStatusBarHeight(), ConvertPxToNumber(spacing.s10));
};
