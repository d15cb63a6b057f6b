import {
  Box,
  type BoxProps,
  n,
  type StyleRecord,
  type TabNavigationSwitchRecord,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { fingerSlop } from '#finger-area/index.ts';
import { layText } from '#row-parts/index.ts';
import { Typography } from '#typography/index.ts';

export type TabNavigationSwitchTab = {
  title: string;
  accessibility?: BoxProps['accessibility'];
  /** For the caller's own use. */
  [field: string]: unknown;
};
export type TabNavigationSwitchVariant = Exclude<keyof TabNavigationSwitchRecord, 'animation' | 'size'>;

type ItemProps = Pick<BoxProps, 'onPress' | 'onLayoutChanged'> & {
  tab: TabNavigationSwitchTab;
  isSelected: boolean;
  variant: TabNavigationSwitchVariant;
  styles?: StyleRecord;
};

const Item = ({
  theme: { tabNavigationSwitch: theme },
  tab: { title, accessibility },
  isSelected,
  variant,
  styles,
  ...box
}: ItemProps & { theme: WithTheme<'tabNavigationSwitch'> }) => {
  const { item } = theme.size;
  const look = theme[variant].item;
  return (
    <Box
      {...box}
      hitSlop={fingerSlop(n(item.box.height))}
      accessibility={{
        accessibilityRole: 'tab',
        ...accessibility,
        accessibilityState: { selected: isSelected, ...accessibility?.accessibilityState },
      }}
      styles={{ ...item.box, ...look.default.box, zIndex: 2, ...styles }}
    >
      <Typography {...layText(item.text, look[isSelected ? 'selected' : 'default'].text)}>{title}</Typography>
    </Box>
  );
};

export const TabNavigationSwitchItem = withTheme('tabNavigationSwitch')(Item);
