import type { AnimationSource } from '@component-factory/base';

/** How far the page is: three stages come one after the other, the others when the customer has asked for a notification. */
export const TransitionStage = {
  STARTED: 0,
  GOING_ON: 1,
  TAKING_LONG: 2,
  NOTIFIED: 3,
  LEFT: 4,
} as const;
export type TransitionStage = (typeof TransitionStage)[keyof typeof TransitionStage];

/** What the page shows in a stage. */
export interface SetupTransitionStep {
  icon: AnimationSource;
  text: string;
  hasCloseIcon?: boolean;
  hasButtons?: boolean;
}
