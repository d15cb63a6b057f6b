/*
 * Shows an account row in the card's look: fixed defaults first, then the theme, then the caller's
 * properties, with the profile's image merged key by key.
 */
import { AccountListItem, type AccountListItemProps } from '#account-list-item/index.ts';
import { useCards } from './useCards.ts';

export const CardAccount = (props: AccountListItemProps) => {
  // `title` is held back so that it doesn't reach the row as a property.
  const { profile, title: _title, ...row } = useCards().look.accountListItem;
  return (
    <AccountListItem
      marginBottom={0}
      backgroundColor="transparent"
      {...row}
      {...props}
      profile={{ ...props.profile, image: { ...profile.image, ...props.profile?.image } }}
    />
  );
};
CardAccount.displayName = 'Card.Account';
