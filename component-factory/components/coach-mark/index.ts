export { CoachMark, type CoachMarkProps } from './CoachMark.tsx';
export { CoachMarkIndexLabel } from './CoachMarkIndexLabel.tsx';
