export { Keyframes, type KeyframesProps } from './Keyframes.tsx';
export type { KeyframeStyle } from './poses.ts';
