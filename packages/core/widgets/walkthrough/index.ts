export type { WalkthroughStep } from './WalkthroughStep.ts';
