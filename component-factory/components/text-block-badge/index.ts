export { TextBlockBadge, type TextBlockBadgeProps } from './TextBlockBadge.tsx';
