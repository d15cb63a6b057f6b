/*
 * Builds a navigation row with an optional icon and a title in the card's look. The caller's
 * `startContent` and `middleContent` are spread after the built ones, so a `content` of their own
 * replaces the icon or the title, while other keys are added to it.
 */
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { NavigationListItem, type NavigationListItemProps } from '#navigation-list/index.ts';
import { CardTitle, type CardTitleContent } from './CardTitle.tsx';
import { type CardVariant, useCards } from './useCards.ts';

export type CardHeaderProps = NavigationListItemProps & {
  title: CardTitleContent;
  /** The icon before the title; without it there is no start content. */
  composedElement?: ComposedElementProps;
  variant?: CardVariant;
};

export const CardHeader = ({ variant, title, composedElement, startContent, middleContent, ...props }: CardHeaderProps) => {
  const { look, colors } = useCards(variant);
  // The looks of icon and title are split off, because the rest is spread onto the row.
  const { composedElement: elementLook, title: titleLook, ...row } = look.header;
  const { svgProps } = colors.header.composedElement;
  // Icon properties merge one by one: a caller's fill of `#FF0000` replaces the variant's, and its
  // other SVG properties stay.
  const icon = composedElement && (
    <ComposedElement
      {...elementLook}
      {...composedElement}
      icon={composedElement.icon && { ...composedElement.icon, svgProps: { ...svgProps, ...composedElement.icon.svgProps } }}
    />
  );
  return (
    <NavigationListItem
      {...row}
      {...props}
      startContent={icon && { content: icon, ...startContent }}
      middleContent={{ content: <CardTitle title={title} layers={[titleLook, colors.header.title]} />, ...middleContent }}
    />
  );
};
CardHeader.displayName = 'Card.Header';
