import { Image, View, withTheme, type WithTheme } from '@component-factory/base';
import { badgeStyle } from './badgeStyle.ts';
import type { BadgeIconProps } from './types.ts';

const Icon = ({ theme, icon, size = 'small', layout, accessibilityLabel, ...look }: BadgeIconProps & { theme: WithTheme<'badge'> }) => {
  const { contentColor, frame } = badgeStyle(theme.badge, look);
  const measures = theme.badge.sizes[size];
  return (
    <View
      accessible={accessibilityLabel !== undefined}
      accessibilityLabel={accessibilityLabel}
      aria-hidden={accessibilityLabel === undefined}
      styles={layout}
      sx={{ ...measures.container, ...frame, size }}
    >
      <Image {...icon} {...measures.icon} fill={contentColor} />
    </View>
  );
};

/** A glyph as a small marker. */
export const BadgeIcon = withTheme('badge')(Icon);
