import type { StyleRecord } from '@component-factory/base';
import { Box } from '@component-factory/base';
import { List, type ListContentProps, type ListDivider, type ListItemProps } from '@component-factory/components';
import type { ReactNode } from 'react';

interface Slot {
  content?: ReactNode;
  containerProps?: ListContentProps;
}

/** Further properties are styles. */
export type DmmNavigationListItemProps = Pick<ListItemProps, 'mode' | 'onPress' | 'testID' | 'className'> &
  Omit<StyleRecord, 'content'> & {
    startContent?: Slot;
    middleContent?: Slot;
    endContent?: Slot;
    divider?: ListDivider;
    disabled?: boolean;
  };

const GAP = 16;

/** A row with up to three parts; without any it isn't drawn. */
export const DmmNavigationListItem = ({
  startContent,
  middleContent,
  endContent,
  divider = false,
  disabled = false,
  onPress,
  mode = 'fullscreen',
  ...props
}: DmmNavigationListItemProps) => {
  if (!startContent?.content && !middleContent?.content && !endContent?.content) return null;
  return (
    <List.Item
      {...props}
      mode={mode}
      onPress={disabled ? undefined : onPress}
      divider={divider === true ? { inside: true } : divider}
      pointerEvents={disabled ? 'none' : 'auto'}
      opacity={disabled ? 0.5 : 1}
    >
      {startContent?.content && (
        <List.Content marginRight={GAP} {...startContent.containerProps}>
          <Box styles={{ alignItems: 'flex-start' }}>{startContent.content}</Box>
        </List.Content>
      )}
      {middleContent?.content && (
        <List.Content alignItems="center" flex={1} {...middleContent.containerProps}>
          {middleContent.content}
        </List.Content>
      )}
      {endContent?.content && (
        <List.Content marginLeft={GAP} {...endContent.containerProps}>
          {endContent.content}
        </List.Content>
      )}
    </List.Item>
  );
};
