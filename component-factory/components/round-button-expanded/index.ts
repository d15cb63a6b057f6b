export { ButtonContainer } from './ButtonContainer.tsx';
export { NumberCircleContainer } from './NumberCircleContainer.tsx';
export { RoundButtonExpanded, type RoundButtonExpandedProps } from './RoundButtonExpanded.tsx';
