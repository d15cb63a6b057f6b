import { LinearGradient } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BudgetsStory } from '../pictures/BudgetsStory.tsx';
import { OnboardingStorySlide, type StorySlideProps } from './OnboardingStorySlide.tsx';
import { storyStyles } from './storyStyles.ts';

const FADE = [{ value: 'rgba(255, 255, 255, 0)' }, { value: '#FFFFFF' }] as const;

export const OnboardingStorySlide3 = (props: StorySlideProps) => (
  <OnboardingStorySlide {...props} title={useTranslation().t('DMM.onboarding.stories.title.slide3')}>
    <View style={storyStyles.tilted}>
      <BudgetsStory />
    </View>
    <View style={storyStyles.lowerHalf}>
      <LinearGradient colors={FADE} />
    </View>
  </OnboardingStorySlide>
);
