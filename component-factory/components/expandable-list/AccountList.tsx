import { AccountListItem, type AccountListItemProps } from '#account-list-item/index.ts';
import { List, type ListProps } from '#list/index.ts';

export type AccountListProps = Pick<ListProps, 'backgroundColor' | 'borderRadius' | 'divider' | 'className'> &
  Pick<AccountListItemProps, 'variant'> & { items: readonly AccountListItemProps[] };

/** Rows of accounts, with lines between them. */
export const AccountList = ({ items, divider, variant, ...list }: AccountListProps) => (
  <List {...list}>
    {items.map((item, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- accounts stand in a fixed order
      <AccountListItem key={index} divider={index < items.length - 1 && divider} variant={variant} {...item} />
    ))}
  </List>
);
