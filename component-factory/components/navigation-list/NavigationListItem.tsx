import { type BoxProps, type NavigationListRecord, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode } from 'react';
import { List, type ListContentProps, type ListItemProps, overlay } from '#list/index.ts';

export type NavigationListItemSlot = {
  /** Without it the slot isn't drawn. */
  content?: ReactNode;
  containerProps?: ListContentProps;
  accessibility?: BoxProps['accessibility'];
};

type SlotName = Exclude<keyof NavigationListRecord['item'], 'mode'>;
/** Further properties go to the `List.Item`. */
export type NavigationListItemProps = Omit<ListItemProps, 'children'> & { [K in SlotName]?: NavigationListItemSlot } & {
  disabled?: boolean;
};

const DISABLED = { pointerEvents: 'none', opacity: 0.5 } as const;
const UNAVAILABLE: BoxProps['accessibility'] = {
  accessibilityRole: 'button',
  accessibilityState: { disabled: true },
  native: { accessible: true },
};

const Item = ({
  theme: { navigationList },
  startContent,
  middleContent,
  endContent,
  mode = navigationList.item.mode,
  divider,
  disabled = false,
  onPress,
  accessibility,
  ...row
}: NavigationListItemProps & { theme: WithTheme<'navigationList'> }) => {
  const draw = (name: SlotName, { content, containerProps, ...slot }: NavigationListItemSlot = {}) => {
    const { root, native } = navigationList.item[name];
    const styles = overlay<ListContentProps>(root?.props, native?.props, containerProps);
    return content ? (
      <List.Content {...slot} {...styles}>
        {content}
      </List.Content>
    ) : undefined;
  };
  const start = draw('startContent', startContent);
  const middle = draw('middleContent', middleContent);
  const end = draw('endContent', endContent);
  if (!start && !middle && !end) return null;
  return (
    <List.Item
      {...row}
      {...(disabled && DISABLED)}
      mode={mode}
      divider={divider === true ? { inside: true } : divider}
      onPress={disabled ? undefined : onPress}
      accessibility={disabled ? { ...UNAVAILABLE, ...accessibility } : accessibility}
    >
      {start}
      {middle}
      {end}
    </List.Item>
  );
};

/** A row that leads somewhere, in up to three parts. */
export const NavigationListItem = withTheme('navigationList')(Item);
