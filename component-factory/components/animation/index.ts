export { Animation } from './Animation.tsx';
export { type AnimationEasing, toEasing } from './toEasing.ts';
export type { AnimationProps, AnimationTarget } from './types.ts';
