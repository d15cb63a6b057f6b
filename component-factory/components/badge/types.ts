import type { BadgeRecord, ColorValue, ElementSizeKey, ImageProps, StyleRecord } from '@component-factory/base';

export type BadgeLook = {
  size?: ElementSizeKey;
  /** What the badge stands on. */
  surface?: keyof BadgeRecord['colors'];
  variant?: keyof BadgeRecord['colors']['onDefault'];
  disabled?: boolean;
  backgroundColor?: ColorValue;
  /** The colour of glyph or text, and of the outline. */
  contentColor?: ColorValue;
  outline?: boolean;
  borderColor?: ColorValue;
  layout?: StyleRecord;
  /** Without it screen readers pass the badge over. */
  accessibilityLabel?: string;
};

export type BadgeIconProps = BadgeLook & { icon?: ImageProps };
export type BadgeNumberProps = BadgeLook & { label: string };
