export { Still } from './Still.tsx';
export { useWalkthroughAlternative } from './useWalkthroughAlternative.tsx';
export { WalkthroughAlternative, type WalkthroughHandle } from './WalkthroughAlternative.tsx';
export type { WalkthroughProps } from './WalkthroughLayer.tsx';
export type { WalkthroughStep } from './WalkthroughStep.ts';
