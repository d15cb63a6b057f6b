import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PaymentsStory } from '../pictures/PaymentsStory.tsx';
import { OnboardingStorySlide, type StorySlideProps } from './OnboardingStorySlide.tsx';
import { storyStyles } from './storyStyles.ts';

export const OnboardingStorySlide2 = (props: StorySlideProps) => (
  <OnboardingStorySlide {...props} title={useTranslation().t('DMM.onboarding.stories.title.slide2')}>
    <View style={storyStyles.straight}>
      <PaymentsStory />
    </View>
  </OnboardingStorySlide>
);
