/*
 * Describes tags in five sizes and two shades of four appearances. Compact rows are expanded by
 * one helper into measures, and a single background token is expanded by another into a full
 * colour set. The content colour stays the same across appearances, so backgrounds must remain
 * light enough for color_01.400.
 */
import type { ColorToken, ElementSizeKey, TagColors, TagMeasures, TagRecord, TypographyAppearance } from '@component-factory/base/theme';
import { NavClose } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { s2, s4 } = tokens.spacingNumeric;

type Row = {
  /**
   * Left out by four of the five sizes, which then get xxxSmall; xSmall asks for mini.
   */
  ph?: ElementSizeKey;
  badge: ElementSizeKey;
  icon: ElementSizeKey;
  gap: number;
  /**
   * Order matters: the first appearance is for round tags, the second for square ones.
   */
  text: [round: TypographyAppearance, square: TypographyAppearance];
};
/**
 * The gap is a number for the badge and icon margins, but the end icon takes a size key. A gap
 * equal to s2 gives nano and any other gives micro, so a third gap value would also land on micro.
 */
const size = ({ ph = 'xxxSmall', badge, icon, gap, text: [round, square] }: Row): TagMeasures => ({
  container: { ph, br: 'micro' },
  badge: { size: badge, layout: { marginLeft: gap } },
  endIcon: { size: icon, wrapperSx: { ml: gap === s2 ? 'nano' : 'micro' } },
  icon: { size: icon, container: { styles: { marginRight: gap } } },
  textAppearance: { round, square },
});
const colors = (backgroundColor: ColorToken): TagColors => ({
  backgroundColor,
  contentColor: 'color_01.400',
  endIcon: { fill: 'color_01.400' },
  badge: { backgroundColor: 'color_01.400', contentColor: 'color_01.50' },
});

/**
 * Shade 50 uses the next token step of the same colour: success goes from color_06.70 to
 * color_06.80. The default shade is the string 100, which matches the numeric key.
 */
export const TagTheme: TagRecord = {
  closeIconSource: NavClose.Outline,
  defaults: { shade: '100', size: 'medium', appearance: 'info' },
  size: {
    xSmall: size({ ph: 'mini', badge: 'xxSmall', icon: 'xxxSmall', gap: s2, text: ['microcopy-75-07', 'microcopy-75-07'] }),
    small: size({ badge: 'xxSmall', icon: 'xxxSmall', gap: s2, text: ['microcopy-100-02', 'body-75-03'] }),
    medium: size({ badge: 'xSmall', icon: 'xSmall', gap: s2, text: ['body-100-02', 'body-100-03'] }),
    large: size({ badge: 'xSmall', icon: 'small', gap: s4, text: ['body-100-02', 'subtitle-100-03'] }),
    xLarge: size({ badge: 'xSmall', icon: 'small', gap: s4, text: ['subtitle-100-02', 'subtitle-100-03'] }),
  },
  appearance: {
    100: {
      info: colors('color_01.80'),
      success: colors('color_06.70'),
      error: colors('color_03.70'),
      warning: colors('color_05.70'),
    },
    50: {
      info: colors('color_01.90'),
      success: colors('color_06.80'),
      error: colors('color_03.80'),
      warning: colors('color_05.80'),
    },
  },
};
