export { Card, type CardProps } from './Card.tsx';
export type { CardFooterProps } from './CardFooter.tsx';
export type { CardHeaderProps } from './CardHeader.tsx';
export type { CardLabelProps } from './CardLabel.tsx';
export type { CardRecipientProps } from './CardRecipient.tsx';
export type { CardTitleContent } from './CardTitle.tsx';
