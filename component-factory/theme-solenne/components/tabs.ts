import { tabColors, tabMark, type TabsRecord, tabStates } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;
const brand = palette.color_02;
const lines = { indicator: { backgroundColor: brand[100] }, underline: { backgroundColor: palette.color_01[70] } };

export const TabsTheme: TabsRecord = {
  size: {
    medium: {
      container: { paddingLeft: spacing.s4, paddingRight: spacing.s4 },
      tab: tabStates(['subtitle-100-01', 'subtitle-100-02'], {
        container: { paddingTop: spacing.s6, paddingBottom: spacing.s7, paddingRight: spacing.s3, paddingLeft: spacing.s3 },
        composedElement: { size: 'xSmall', mode: 'full', container: { styles: { marginLeft: spacing.s4 } } },
      }),
      indicator: { height: 2, bottom: spacing.s6 },
      underline: { width: '100%', height: 2, position: 'absolute', left: 0, bottom: spacing.s6 },
    },
  },
  variant: {
    light: {
      container: { backgroundColor: 'transparent' },
      tab: tabColors({ default: 'secondary', selected: 'primary' }, tabMark(brand[50], 'backDarkPrimary', brand[100])),
      ...lines,
    },
    dark: {
      container: { backgroundColor: palette.color_09[400] },
      tab: tabColors({ default: 'backDarkPrimary', selected: 'backDarkPrimary' }, tabMark(brand[50], 'backDarkPrimary', brand[100])),
      ...lines,
    },
  },
};
