import { Box } from '@component-factory/base';
import { AccountAvatar } from '#account-avatar/index.ts';
import { RoundIcon } from '#round-icon/index.ts';
import { ListContent } from './ListContent.tsx';
import { ListItem } from './ListItem.tsx';
import { ListMasonry } from './ListMasonry.tsx';
import type { ListAvatarProps, ListProps, ListRoundIconProps } from './types.ts';

const Rows = ({ items, divider, backgroundColor, borderRadius, styles, children }: ListProps) => (
  <Box styles={{ flexDirection: 'column', padding: 0, backgroundColor, borderRadius, ...styles }}>
    {items?.map((item, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- an item has no other name
      <ListItem key={index} divider={index < items.length - 1 && divider} {...item} />
    ))}
    {children}
  </Box>
);

const ListRoundIcon = ({ listContent, testID, ...icon }: ListRoundIconProps) => (
  <ListContent testID={testID} {...listContent}>
    <RoundIcon {...icon} />
  </ListContent>
);

const ListAvatar = ({ listContent, testID, ...avatar }: ListAvatarProps) => (
  <ListContent testID={testID} {...listContent}>
    <AccountAvatar {...avatar} />
  </ListContent>
);

/** Rows in a column, and what they are made of. */
export const List = Object.assign(Rows, {
  displayName: 'List',
  Item: ListItem,
  Content: ListContent,
  Masonry: ListMasonry,
  RoundIcon: ListRoundIcon,
  Avatar: ListAvatar,
});
