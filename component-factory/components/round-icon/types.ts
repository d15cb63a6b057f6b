import type { BoxProps, ColorValue, ElementSizeKey, RoundIconCategory, StyleRecord } from '@component-factory/base';
import type { Progress } from '#circular-progress-bar/index.ts';
import type { ComposedElementIcon, ComposedElementProps } from '#composed-element/index.ts';

export type RoundIconProps = Pick<BoxProps, 'onPress' | 'onTouchStart' | 'onTouchEnd' | 'testID'> & {
  size?: ElementSizeKey;
  /** "category" takes icon and colours from the theme's table of categories. */
  mode?: 'category' | 'custom' | (string & {});
  category?: string;
  /** The version of the category's icon. */
  iconType?: keyof RoundIconCategory['icon'];
  /** Lets the category's two colours change places. */
  reverseColors?: boolean;
  /** Colours over those of the category. */
  customStyles?: { iconColor?: ColorValue; backgroundColor?: ColorValue };
  /** The circle's colour, without a category. */
  color?: ColorValue;
  /** Takes the place of the category's icon. */
  icon?: ComposedElementIcon;
  progressBar?: { progress?: Progress };
  animation?: 'pulse';
  modeIcon?: ComposedElementProps['mode'];
  container?: { styles?: StyleRecord };
  /** For web pages only. */
  className?: string;
};
