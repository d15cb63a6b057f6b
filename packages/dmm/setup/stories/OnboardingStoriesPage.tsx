import { Box } from '@component-factory/base';
import { useNavigation } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { Onboarding } from '@vantor/core/widgets';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { goToAccounts } from '../leaving/goToAccounts.ts';
import { useHiddenBottomBar } from '../leaving/useHiddenBottomBar.ts';
import { OnboardingStoriesFooter } from './OnboardingStoriesFooter.tsx';
import { OnboardingStorySlide1 } from './OnboardingStorySlide1.tsx';
import { OnboardingStorySlide2 } from './OnboardingStorySlide2.tsx';
import { OnboardingStorySlide3 } from './OnboardingStorySlide3.tsx';
import { storyEvents } from './storyEvents.ts';
import { withoutMarginTop } from './withoutMarginTop.ts';

const isTight = withoutMarginTop();
const slides = [OnboardingStorySlide1, OnboardingStorySlide2, OnboardingStorySlide3].map((Slide) => ({
  component: <Slide withoutMarginTop={isTight} />,
}));
const footer = <OnboardingStoriesFooter />;

/** Presents the finance manager to the first brand's new customers. */
export const OnboardingStoriesPage = () => {
  const { navigate } = useDmmNavigation();
  const { isFocused } = useNavigation();
  useHiddenBottomBar('DmmStories');
  const close = (index: number) => {
    storyEvents(index).close();
    goToAccounts();
  };
  const finish = () => {
    if (isFocused()) navigate(DMMPaths.DMM_SETUP_INTERSTITIAL);
  };
  return (
    <ContainerWhiteGrow>
      <Box styles={{ flex: 1, flexDirection: 'column' }} sx={{ bg: 'color_01.50', pt: isTight ? undefined : 's8' }}>
        <Onboarding
          disableScroll
          slides={slides}
          slideAnimation="up"
          onChange={(index) => storyEvents(index).show()}
          onClose={close}
          onSegmentedProgressFinish={finish}
          fixedFooter={footer}
        />
      </Box>
    </ContainerWhiteGrow>
  );
};
