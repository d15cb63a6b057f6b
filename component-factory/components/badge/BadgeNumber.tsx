import { Text, View, withTheme, type WithTheme } from '@component-factory/base';
import { badgeStyle } from './badgeStyle.ts';
import type { BadgeNumberProps } from './types.ts';

const Count = ({ theme, label, size = 'small', layout, accessibilityLabel, ...look }: BadgeNumberProps & { theme: WithTheme<'badge'> }) => {
  const { contentColor, frame } = badgeStyle(theme.badge, look);
  const { container, pillContainer, text } = theme.badge.sizes[size];
  const isNamed = accessibilityLabel !== undefined;
  return (
    <View styles={layout} sx={{ ...(label.length > 2 ? pillContainer : container), ...frame, height: size, minWidth: size }}>
      <Text
        {...text}
        color={contentColor}
        selectable={false}
        native={{ attributes: { accessible: isNamed, accessibilityLabel, 'aria-hidden': !isNamed } }}
      >
        {label}
      </Text>
    </View>
  );
};

/** A count or another short text as a small marker; a longer one widens it to a pill. */
export const BadgeNumber = withTheme('badge')(Count);
