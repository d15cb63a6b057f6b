/*
 * Shows a service as an account row, with its start element dressed in the variant's colours. The
 * theme's properties come before the caller's, while start and middle content are merged by hand.
 */
import { isValidElement } from 'react';
import { AccountListItem } from '#account-list-item/index.ts';
import type { ComposedElementProps } from '#composed-element/index.ts';
import type { CardRecipientProps } from './CardRecipient.tsx';
import { useCards } from './useCards.ts';

export const CardPayService = ({ variant = 'light', startContent, middleContent, ...props }: CardRecipientProps) => {
  const { look, colors } = useCards(variant);
  const { text } = middleContent;
  const { icon, container } = colors.payService.startContent.composedElement;
  // Icon and container styles merge key by key, so the caller's keys win and the theme fills in
  // the others.
  const dress = (element: ComposedElementProps): ComposedElementProps => ({
    ...element,
    icon: { ...element.icon, svgProps: { ...icon?.svgProps, ...element.icon?.svgProps } },
    container: { ...element.container, styles: { ...container?.styles, ...element.container?.styles } },
  });
  // Three cases: a ready element is kept as it is, a description of one is dressed, and nothing
  // stays nothing.
  const content = startContent?.content;
  return (
    <AccountListItem
      marginBottom={0}
      variant={variant}
      backgroundColor="transparent"
      {...look.payService}
      {...props}
      startContent={{ ...startContent, content: isValidElement(content) ? content : content && dress(content) }}
      middleContent={{ ...middleContent, text: text && { appearance: 'microcopy-100-02', ...text } }}
    />
  );
};
CardPayService.displayName = 'Card.PayService';
