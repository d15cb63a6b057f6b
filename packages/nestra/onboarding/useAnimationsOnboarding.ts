import { createLook } from '@vantor/core/screen-kit';
import { Animations } from '#animations/index.ts';

const { getStoriesAnimationPT, getStoriesAnimationEN, getWelcomeEN, getWelcomePT, getWelcomeQX } = Animations;

/** The brand's animations of the onboarding. */
export const useAnimationsOnboarding = createLook({
  tvq: { Animations: { getStoriesAnimationPT, getStoriesAnimationEN, getWelcomeEN, getWelcomePT } },
  qx: {
    Animations: {
      getStoriesAnimationPT: Animations.getStoriesAnimationPtQX,
      getStoriesAnimationEN: Animations.getStoriesAnimationEnQX,
      getWelcomeEN: getWelcomeQX,
      getWelcomePT: getWelcomeQX,
    },
  },
});
