/*
 * Lays out a card's last row, an optional link above a title. The title's look is built from the
 * theme's size, the variant's colours and the caller's `textProps`, where later ones win.
 */
import { Link, type LinkProps } from '#link/index.ts';
import { List } from '#list/index.ts';
import type { TypographyProps } from '#typography/index.ts';
import type { CardLabelProps } from './CardLabel.tsx';
import { CardTitle, type CardTitleContent } from './CardTitle.tsx';
import { useCards } from './useCards.ts';

export type CardFooterProps = Omit<CardLabelProps, 'title'> & {
  /**
   * `textProps` has no effect on a custom title, whose content is drawn as it is.
   */
  title?: CardTitleContent & { textProps?: TypographyProps };
  link?: LinkProps;
};

/**
 * Stands in for a missing title, so that `title.textProps` can be read without a check.
 */
const NO_TITLE: CardFooterProps['title'] = {};

export const CardFooter = ({ title = NO_TITLE, link, variant, ...props }: CardFooterProps) => {
  const { look, colors } = useCards(variant);
  const { title: titleLook, ...row } = look.footer;
  return (
    <List.Item alignItems="center" flexDirection="column" {...row} {...props}>
      {link && <Link variant={variant} {...link} />}
      <CardTitle title={title} layers={[titleLook, colors.footer.title, title.textProps]} />
    </List.Item>
  );
};
CardFooter.displayName = 'Card.Footer';
