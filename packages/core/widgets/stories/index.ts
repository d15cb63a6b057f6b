export { Onboarding, type OnboardingProps, type OnboardingSlideItem } from './Onboarding.tsx';
export { OnboardingContext, useOnboardingContext } from './OnboardingContext.ts';
