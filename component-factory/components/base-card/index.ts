export { BaseCard, type BaseCardProps } from './BaseCard.tsx';
export { type CardAction, FeedbackCard, type FeedbackCardProps } from './FeedbackCard.tsx';
export { FeedbackCardIcon } from './FeedbackCardIcon.tsx';
