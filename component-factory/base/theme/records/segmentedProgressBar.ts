import type { StyleRecord, SxColor, SxRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';

type BarColors = Record<'light' | 'dark', { bg: SxColor }>;

export type SegmentedProgressBarRecord = {
  /** How much wider than the others the running step is, where steps have parts. */
  defaultActiveProgressBarFlex: number;
  /** The percentage that a running step fills at most, and the step to which fills are rounded. */
  subStepModeConfig: { maxWidth: number; roundingMultiple: number };
  size: {
    container: { progressBar: StyleRecord };
    progressBar: SxRecord;
    progressBarOverlay: Record<'filled' | 'active', SxRecord>;
  };
  /** `progressBar` is the fill, `progressBarOverlay` the track. */
  colors: { progressBar: BarColors; progressBarOverlay: BarColors };
  animation: { duration: number };
};

export const segmentedProgressBarTheme = (
  { borderRadius, spacingNumeric }: BrandTokens,
  defaultActiveProgressBarFlex: number,
  track: BarColors,
): SegmentedProgressBarRecord => {
  const bar = { borderRadius: borderRadius.nano, height: 5 };
  const fill: SxRecord = { ...bar, position: 'absolute', top: 0, left: 0 };
  return {
    defaultActiveProgressBarFlex,
    subStepModeConfig: { maxWidth: 80, roundingMultiple: 5 },
    size: {
      container: {
        progressBar: {
          display: 'flex',
          flexWrap: 'wrap',
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          width: '100%',
        },
      },
      progressBar: { ...bar, minWidth: 10, marginRight: spacingNumeric.s4, position: 'relative' },
      progressBarOverlay: { filled: fill, active: fill },
    },
    colors: { progressBar: { light: { bg: 'color_02.100' }, dark: { bg: 'color_01.50' } }, progressBarOverlay: track },
    animation: { duration: 10_000 },
  };
};
