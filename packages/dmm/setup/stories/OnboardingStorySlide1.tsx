import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SpendingStory } from '../pictures/SpendingStory.tsx';
import { OnboardingStorySlide, type StorySlideProps } from './OnboardingStorySlide.tsx';
import { storyStyles } from './storyStyles.ts';

export const OnboardingStorySlide1 = (props: StorySlideProps) => (
  <OnboardingStorySlide {...props} title={useTranslation().t('DMM.onboarding.stories.title.slide1')}>
    <View style={storyStyles.tilted}>
      <SpendingStory />
    </View>
  </OnboardingStorySlide>
);
