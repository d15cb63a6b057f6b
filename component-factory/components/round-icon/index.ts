export { RoundIcon } from './RoundIcon.tsx';
export type { RoundIconProps } from './types.ts';
