import { DmmFirebaseActionEventsCreators as actions, DmmFirebaseScreenEventsCreators as screens } from '#analytics/index.ts';

interface StoryEvents {
  show: () => void;
  close: () => void;
  goOn: () => void;
  /** Not from the last one. */
  skip?: () => void;
}

const first: StoryEvents = {
  show: screens.onboarding1,
  close: actions.onboarding1.close,
  goOn: actions.onboarding1.continue,
  skip: actions.onboarding1.jump,
};
const others: StoryEvents[] = [
  { show: screens.onboarding2, close: actions.onboarding2.close, goOn: actions.onboarding2.continue, skip: actions.onboarding2.jump },
  { show: screens.onboarding3, close: actions.onboarding3.close, goOn: actions.onboarding3.continue },
];

/** What is told of the story at that place. */
export const storyEvents = (index: number): StoryEvents => others[index - 1] ?? first;
