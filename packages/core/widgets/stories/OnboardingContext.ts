import { createContext, use } from 'react';

type OnboardingContextValue = {
  /** To the next slide; the last one stays. */
  goNextScreen: () => void;
  goToLastScreen: () => void;
  setCurrentSlideIndex: (index: number) => void;
  currentSlideIndex?: number;
  numberOfSlides?: number;
};

const nothing = () => null;

/** Where the stories around a component are, and ways to move them. */
export const OnboardingContext = createContext<OnboardingContextValue>({
  goNextScreen: nothing,
  goToLastScreen: nothing,
  setCurrentSlideIndex: nothing,
});
export const useOnboardingContext = (): OnboardingContextValue => use(OnboardingContext);
