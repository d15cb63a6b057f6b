import { List, type ListProps } from '#list/index.ts';
import { NavigationListItem, type NavigationListItemProps } from './NavigationListItem.tsx';

export type NavigationListProps = Omit<ListProps, 'items' | 'children'> & {
  items: readonly NavigationListItemProps[];
  /** What every row takes over its own properties. */
  itemContainer?: NavigationListItemProps;
};

/** Rows that lead somewhere, with lines between them. */
export const NavigationList = ({ items, divider, itemContainer, ...list }: NavigationListProps) => (
  <List {...list}>
    {items.map((item, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a row has no other name
      <NavigationListItem key={index} divider={index < items.length - 1 && divider} {...item} {...itemContainer} />
    ))}
  </List>
);
