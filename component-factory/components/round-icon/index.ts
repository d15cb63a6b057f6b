export { RoundIcon, RoundIconBase } from './RoundIcon.tsx';
export type { RoundIconProps } from './types.ts';
