import type { SegmentedInputRecord } from '@component-factory/base/theme';

const labelAppearance = 'body-200-01';

export const SegmentedInputTheme: SegmentedInputRecord = {
  label: { pb: 'pico', color: 'color_01.500' },
  size: {
    small: { width: 'small', contentFontSize: 16, labelAppearance: 'body-100-01' },
    medium: { width: 'medium', contentFontSize: 16, labelAppearance },
    large: { width: 'large', contentFontSize: 16, labelAppearance },
    xLarge: { width: 'xLarge', contentFontSize: 18, labelAppearance },
    xxLarge: { width: 'xxLarge', contentFontSize: 20, labelAppearance },
    xxxLarge: { width: 'xxxLarge', contentFontSize: 22, labelAppearance },
  },
};
