export { CoreRoundButtonExpanded, type CoreRoundButtonExpandedProps } from './CoreRoundButtonExpanded.tsx';
export { DebounceRoundButtonExpanded, type DebounceRoundButtonExpandedProps } from './DebounceRoundButtonExpanded.tsx';
export { TouchableFeedback } from './TouchableFeedback.tsx';
