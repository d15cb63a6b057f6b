/*
 * Builds the card's frame and hangs the row components on it, so callers write `Card.Header` or
 * `Card.Footer` inside a `Card`. The frame and its rows each read the theme through `useCards`.
 * Nothing hands the frame's variant down, so a row that takes a variant must be given the same one
 * as its frame.
 */
import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { BaseCard, FeedbackCard } from '#base-card/index.ts';
import { CategoryListItem, type CategoryListItemProps } from '#category-list-item/index.ts';
import { overlay } from '#list/index.ts';
import type { TextPairContent } from '#row-parts/index.ts';
import { TransactionListElement, type TransactionListElementProps } from '#transaction-list-element/index.ts';
import { CardAccount } from './CardAccount.tsx';
import { CardFooter } from './CardFooter.tsx';
import { CardHeader } from './CardHeader.tsx';
import { CardLabel } from './CardLabel.tsx';
import { CardPayService } from './CardPayService.tsx';
import { CardRecipient } from './CardRecipient.tsx';
import { type CardVariant, useCards } from './useCards.ts';

/** Further properties are styles of the frame. */
export type CardProps = StyleRecord & { variant?: CardVariant; children?: ReactNode };

/**
 * Remaining properties go to the outer box as styles. The inner box clips the rows to the rounded
 * corners; clipping on the outer one would also cut off a shadow drawn around the frame.
 */
const Frame = ({ variant, children, ...styles }: CardProps) => {
  const { look, colors } = useCards(variant);
  const { borderRadius } = look.card;
  return (
    <Box styles={overlay<StyleRecord>(look.card, colors.card, styles)}>
      <Box styles={{ borderRadius, overflow: 'hidden', flexDirection: 'column' }}>{children}</Box>
    </Box>
  );
};

/** A card stays light in a dark look, and so its rows' notes stay dark. */
const onCard = <T extends TextPairContent>(texts: T): T => {
  const { description } = texts;
  // A custom description brings its own node and has no text properties to set.
  if (!description || description.type === 'custom') return texts;
  // The caller's `textProps` come last, so a `colorToken` of its own replaces `secondary-light`.
  return { ...texts, description: { ...description, textProps: { colorToken: 'secondary-light', ...description.textProps } } };
};

/**
 * The adjusted contents follow the spread of `props`, which would otherwise put the caller's own
 * back. End content without texts passes unchanged.
 */
const TransactionListItem = ({ middleContent, endContent, ...props }: TransactionListElementProps) => (
  <TransactionListElement
    {...useCards().look.transactionListElement}
    {...props}
    middleContent={middleContent && onCard(middleContent)}
    endContent={endContent?.textsContent ? { ...endContent, textsContent: onCard(endContent.textsContent) } : endContent}
  />
);
TransactionListItem.displayName = 'Card.TransactionListItem';

/**
 * `look` is the same for every variant, so `useCards` is called without one.
 */
const CategoryItem = (props: CategoryListItemProps) => <CategoryListItem {...useCards().look.categoryListItem} {...props} />;
CategoryItem.displayName = 'Card.CategoryListItem';

/** A frame for rows, and the rows in its look. */
export const Card = Object.assign(Frame, {
  displayName: 'Card',
  Base: BaseCard,
  Feedback: FeedbackCard,
  Header: CardHeader,
  Account: CardAccount,
  Label: CardLabel,
  Recipient: CardRecipient,
  PayService: CardPayService,
  TransactionListItem,
  CategoryListItem: CategoryItem,
  Footer: CardFooter,
});
