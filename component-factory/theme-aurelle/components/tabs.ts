/*
 * Defines tabs in two sizes and two colour variants. Sizes hold the spacing, typography and
 * indicator position, while variants hold the colours, so the two can be combined freely. The
 * shared tabStates and tabColors helpers expand the short inputs into tab entries.
 */
import { tabColors, tabMark, type TabsRecord, tabStates } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacing } = tokens;
const white = palette.color_01[50];
const ink = palette.color_01[400];
const brand = palette.color_02[100];

/**
 * Vertical padding is the same for both sizes; the argument changes the left and right margins
 * alone, s6 for medium and s5 for small.
 */
const box = (side: 's5' | 's6') => ({
  paddingTop: spacing.s6,
  paddingBottom: spacing.s7,
  marginLeft: spacing[side],
  marginRight: spacing[side],
});

/**
 * The indicator is 3 high in both sizes but sits at a different bottom offset. In the dark variant
 * the mark and indicator swap to ink and white, and no hover colour is passed.
 */
export const TabsTheme: TabsRecord = {
  size: {
    medium: {
      container: { paddingLeft: spacing.s4, paddingRight: spacing.s4 },
      tab: tabStates(['body-100-02', 'body-100-03'], {
        container: box('s6'),
        composedElement: { size: 'xSmall', mode: 'full', container: { styles: { marginLeft: spacing.s4 } } },
      }),
      indicator: { height: 3, bottom: spacing.s4 },
    },
    small: {
      container: { paddingLeft: spacing.s5, paddingRight: spacing.s5 },
      tab: tabStates(['microcopy-100-02', 'microcopy-100-03'], {
        container: box('s5'),
        composedElement: { size: 'xxSmall', mode: 'full', container: { styles: { marginLeft: spacing.s3 } } },
      }),
      indicator: { height: 3, bottom: spacing.s6 },
    },
  },
  variant: {
    light: {
      container: { backgroundColor: 'transparent' },
      tab: tabColors({ default: 'primary', hover: 'neutralSecondary', selected: 'secondary' }, tabMark(white, 'backDarkPrimary', brand)),
      indicator: { backgroundColor: brand },
    },
    dark: {
      container: { backgroundColor: ink },
      tab: tabColors({ default: 'backDarkPrimary', selected: 'backDarkPrimary' }, tabMark(ink, 'primary', white)),
      indicator: { backgroundColor: white },
    },
  },
};
