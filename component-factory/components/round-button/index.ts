export { RoundButton, type RoundButtonProps } from './RoundButton.tsx';
