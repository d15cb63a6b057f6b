/*
 * Shows a recipient as a transparent account row, merging the profile's image and the label's look
 * with what the caller gives.
 */
import { AccountListItem, type AccountListItemProps } from '#account-list-item/index.ts';
import { layText } from '#row-parts/index.ts';
import { useCards } from './useCards.ts';

/**
 * `middleContent` is required here because its `label` is read without a check.
 */
export type CardRecipientProps = AccountListItemProps & Required<Pick<AccountListItemProps, 'middleContent'>>;

export const CardRecipient = ({ middleContent, ...props }: CardRecipientProps) => {
  // `profile` and `middleContent` are split off so that the theme's looks are merged below rather
  // than spread.
  const { profile, middleContent: texts, ...row } = useCards().look.recipient;
  const { label } = middleContent;
  return (
    <AccountListItem
      marginBottom={0}
      backgroundColor="transparent"
      {...row}
      {...props}
      profile={{ ...props.profile, image: { ...profile.image, ...props.profile?.image } }}
      middleContent={{ ...middleContent, label: label && { ...layText(texts.label, label), text: label.text } }}
    />
  );
};
CardRecipient.displayName = 'Card.Recipient';
