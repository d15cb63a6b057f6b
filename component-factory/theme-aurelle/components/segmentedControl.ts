/*
 * Describes the segmented control for three sizes and three variants. Two small helpers expand
 * short argument lists into the nested shapes that the shared builder takes, one for colours and
 * one for measures.
 */
import {
  type ColorToken,
  type ElementSizeKey,
  type SegmentedControlColors,
  type SegmentedControlMeasures,
  segmentedControlTheme,
  type TypographyAppearance,
} from '@component-factory/base/theme';

/**
 * The content colour goes to both icon and text. The badge ignores the arguments and keeps the
 * same two colours in every status, including selected.
 */
const status = (bg: ColorToken, content: ColorToken): SegmentedControlColors => ({
  container: { bg },
  icon: { fill: content },
  text: { color: content },
  badge: { backgroundColor: 'color_01.90', contentColor: 'color_01.400' },
});
/**
 * The last three parameters share a type, so swapping them would still compile. They are the icon
 * size, the padding beside text and the padding of an icon alone.
 */
const size = (
  appearance: TypographyAppearance,
  icon: ElementSizeKey,
  withText: ElementSizeKey,
  onlyIcon: ElementSizeKey,
): SegmentedControlMeasures => {
  // One object serves both auto and full widths, so the padding does not depend on how the control
  // is stretched.
  const item = { multipleElements: { ph: withText }, onlyIcon: { ph: onlyIcon } };
  return {
    container: { br: 'small', p: 'pico' },
    item: { auto: item, full: item },
    badge: { size: 'xxSmall' },
    icon: { size: icon },
    text: { appearance },
    contentGap: 'nano',
  };
};

/**
 * Light and dark mirror each other when selected: color_01.50 content on color_01.400, and the
 * reverse.
 */
export const SegmentedControlTheme = segmentedControlTheme({
  layoutNuances: { badgeOnTheLeft: false, controlsWidth: 'auto' },
  sizes: {
    large: size('body-100-03', 'xSmall', 'xSmall', 'mini'),
    medium: size('body-75-03', 'xSmall', 'xxxSmall', 'micro'),
    small: size('microcopy-75-03', 'xxxSmall', 'xxxSmall', 'micro'),
  },
  variants: {
    light: {
      focusedOutline: { color: 'color_01.400' },
      default: status('color_01.80', 'color_01.400'),
      selected: status('color_01.400', 'color_01.50'),
      hover: status('color_01.70', 'color_01.400'),
    },
    dark: {
      focusedOutline: { color: 'color_01.50' },
      default: status('color_01.200', 'color_01.50'),
      selected: status('color_01.50', 'color_01.400'),
      hover: status('color_01.100', 'color_01.50'),
    },
    brand: {
      focusedOutline: { color: 'color_01.50' },
      default: status('color_02.200', 'color_01.50'),
      selected: status('color_01.50', 'color_02.100'),
      hover: status('color_02.90', 'color_01.50'),
    },
  },
});
