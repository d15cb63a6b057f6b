import { Box, type IconForm, n } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { fingerSlop } from '#finger-area/index.ts';
import { Typography } from '#typography/index.ts';
import { usePaginationTheme } from './usePaginationTheme.ts';

type ItemContainerProps = ({ type: 'text'; text: string } | { type: 'icon'; icon: IconForm }) & {
  active?: boolean;
  disabled?: boolean;
  /** What screen readers call it. */
  label: string;
  onPress: () => void;
};

/** A page's number, or an arrow. */
export const ItemContainer = ({ active = false, disabled = false, label, onPress, ...content }: ItemContainerProps) => {
  const { defaults, item } = usePaginationTheme();
  const { container, textElement, iconElement } = item[(active && 'active') || (disabled && 'disabled') || 'default'];
  return (
    <Box
      onPress={onPress}
      disabled={disabled}
      hitSlop={fingerSlop(n(defaults.container.width))}
      accessibility={{ accessibilityRole: 'button', accessibilityLabel: label, accessibilityState: { selected: active, disabled } }}
      styles={{ ...defaults.container, ...container }}
    >
      {content.type === 'text' ? (
        <Typography {...textElement}>{content.text}</Typography>
      ) : (
        <ComposedElement {...iconElement} icon={{ source: content.icon, svgProps: { ...iconElement.icon?.svgProps } }} />
      )}
    </Box>
  );
};
