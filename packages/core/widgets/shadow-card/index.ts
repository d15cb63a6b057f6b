export { ShadowCard, type ShadowCardProps } from './ShadowCard.tsx';
