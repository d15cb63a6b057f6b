import type { SxColor } from '@component-factory/base/styles';
import {
  type ElementSizeKey,
  type SegmentedControlColors,
  type SegmentedControlMeasures,
  segmentedControlTheme,
  type SegmentedControlVariant,
  type TypographyAppearance,
} from '@component-factory/base/theme';

const status = (bg: SxColor): SegmentedControlColors => ({
  container: { bg },
  icon: { fill: 'color_01.500' },
  text: { color: 'color_01.500' },
  badge: { backgroundColor: 'color_01.500', contentColor: 'color_01.50' },
});
const variant = (bg: SxColor): SegmentedControlVariant => ({
  focusedOutline: { color: 'color_02.500' },
  default: status(bg),
  selected: status('color_01.50'),
  hover: status('transparent'),
});

const padded = { ph: 'xxxSmall' } as const;
const equal = { ph: 0, minWidth: 'large' } as const;
const size = (appearance: TypographyAppearance, content: ElementSizeKey, contentGap: ElementSizeKey): SegmentedControlMeasures => ({
  container: { br: 'micro', p: 'pico' },
  item: { auto: { multipleElements: padded, onlyIcon: padded }, full: { multipleElements: equal, onlyIcon: equal } },
  badge: { size: content },
  icon: { size: content },
  text: { appearance },
  contentGap,
});

export const SegmentedControlTheme = segmentedControlTheme({
  layoutNuances: { badgeOnTheLeft: true, controlsWidth: 'full' },
  sizes: {
    large: size('subtitle-200-04', 'xSmall', 'micro'),
    medium: size('body-200-05', 'xxSmall', 'micro'),
    small: size('body-100-06', 'xxxSmall', 'nano'),
  },
  variants: {
    light: variant('color_01.70'),
    dark: variant('color_01.70'),
    brand: variant((withAlpha) => withAlpha('color_01.50', 0.2)),
  },
});
