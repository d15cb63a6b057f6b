/*
 * Draws a title alone in a transparent list row; theme and caller may override that background,
 * and the variant sets only the title's colours.
 */
import { List, type ListItemProps } from '#list/index.ts';
import { CardTitle, type CardTitleContent } from './CardTitle.tsx';
import { type CardVariant, useCards } from './useCards.ts';

export type CardLabelProps = Omit<ListItemProps, 'children'> & { title: CardTitleContent; variant?: CardVariant };

export const CardLabel = ({ title, variant, ...props }: CardLabelProps) => {
  const { look, colors } = useCards(variant);
  // Splits the title's look from the row's, which is spread onto the list item.
  const { title: titleLook, ...row } = look.label;
  return (
    <List.Item backgroundColor="transparent" {...row} {...props}>
      <CardTitle title={title} layers={[titleLook, colors.label.title]} />
    </List.Item>
  );
};
CardLabel.displayName = 'Card.Label';
