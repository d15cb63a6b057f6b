/*
 * Sets the label, corner radius and per-size measures of a segmented input. The content font grows
 * from 14 to 24 across six sizes, small and medium are alike, and the three largest also set a
 * label appearance.
 */
import type { SegmentedInputRecord } from '@component-factory/base/theme';

export const SegmentedInputTheme: SegmentedInputRecord = {
  label: { pb: 's2', color: 'color_01.200' },
  borderRadius: 'micro',
  size: {
    small: { width: 'xSmall', contentFontSize: 14 },
    medium: { width: 'xSmall', contentFontSize: 14 },
    large: { width: 'small', contentFontSize: 18 },
    xLarge: { width: 'small', contentFontSize: 18, labelAppearance: 'body-100-02' },
    xxLarge: { width: 'medium', contentFontSize: 20, labelAppearance: 'body-100-02' },
    xxxLarge: { width: 'large', contentFontSize: 24, labelAppearance: 'body-200-02' },
  },
};
