import type { BrandTokens } from '../builders.ts';

export const timelineTheme = ({ palette: { color_01: neutral }, spacingNumeric, elementSize }: BrandTokens) => ({
  milestoneBottomSpacing: spacingNumeric.s8,
  startContent: { styles: { width: 240 } },
  bulletWrapper: { styles: { paddingLeft: spacingNumeric.s8, paddingRight: spacingNumeric.s8 } },
  bulletLine: { styles: { borderLeftWidth: 2, borderLeftStyle: 'dashed', borderLeftColor: neutral[100] } },
  bullet: {
    styles: { borderWidth: '1.5px', borderStyle: 'solid', borderColor: neutral[100], backgroundColor: neutral[70] },
    size: elementSize.xxxSmall.container,
  },
  tag: { appearance: 'info' },
});

export type TimelineRecord = ReturnType<typeof timelineTheme>;
