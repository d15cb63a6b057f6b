import { type CardsRecord, useThemeComponents } from '@component-factory/base';

export type CardVariant = keyof CardsRecord['variants'];

/** The look of a card's parts and their colours. */
export const useCards = (variant: CardVariant = 'light') => {
  const { cards } = useThemeComponents();
  if (!cards) throw new Error('Cards theme missing');
  return { look: cards.size, colors: cards.variants[variant] };
};
