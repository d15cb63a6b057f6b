export { Thumb } from './Thumb.tsx';
export { Toggle, type ToggleProps } from './Toggle.tsx';
export { ToggleButton, type ToggleButtonProps } from './ToggleButton.tsx';
export { Track } from './Track.tsx';
