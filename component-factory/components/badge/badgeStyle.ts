import type { BadgeRecord, ColorValue, SxRecord } from '@component-factory/base';
import type { BadgeLook } from './types.ts';

const CENTERED = { alignItems: 'center', justifyContent: 'center' } as const;

const colorsOf = ({ colors, disabledColors }: BadgeRecord, { surface = 'onDefault', variant = 'base', disabled }: BadgeLook) =>
  disabled ? disabledColors[surface] : colors[surface][variant];

/** The colour of a badge's content, and the frame around it. */
export const badgeStyle = (theme: BadgeRecord, look: BadgeLook): { contentColor: ColorValue; frame: SxRecord } => {
  const { bg, color } = colorsOf(theme, look);
  const { contentColor = color, outline, borderColor = outline ? contentColor : undefined } = look;
  const { backgroundColor = borderColor ? 'transparent' : bg } = look;
  return {
    contentColor,
    frame: {
      ...CENTERED,
      bg: backgroundColor,
      borderStyle: 'solid',
      borderWidth: borderColor ? 1 : 0,
      ...(borderColor && { borderColor }),
    },
  };
};
