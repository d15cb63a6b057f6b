import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { Onboarding } from '@vantor/core/widgets/stories';
import { useIsFocused } from '@react-navigation/native';
import { NestraFirebaseActionEventsCreators as actions, NestraFirebaseScreenEventsCreators as screens } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { OnboardingSlide } from './OnboardingSlide.tsx';
import { OnboardingSlideFooter } from './OnboardingSlideFooter.tsx';
import { OnboardingStoriesAnimation } from './OnboardingStoriesAnimation.tsx';

const slides = ([1, 2, 3] as const).map((number) => ({
  component: <OnboardingSlide textI18nKey={`nestra.onboarding.stories.screen.${number}`} />,
}));

/** What each slide reports, in the order that the reports' readers know. */
const events = [
  [actions.showScreen1.verOnboarding, screens.showScreen1],
  [screens.showScreen2, actions.showScreen2.verOnboarding],
  [actions.showScreen3.verOnboarding, screens.showScreen3],
];

/** Three stories present the vaults to a new customer. */
export const StoriesPage = () => {
  const { navigate } = useNestraNavigation();
  const isFocused = useIsFocused();
  const goOn = () => {
    if (isFocused) navigate(NestraPaths.NESTRA_ONBOARDING_START);
  };
  return (
    <ContainerWhiteGrow>
      <Onboarding
        slides={slides}
        showBackButton="allSlides"
        slideAnimation="right"
        onBack={() => NativeBridgeNavigation.dismiss()}
        onSegmentedProgressFinish={goOn}
        onLastSlideRightPress={goOn}
        onChange={(index) => events[index]?.forEach((send) => send())}
        touchableArea={<OnboardingStoriesAnimation />}
        fixedFooter={<OnboardingSlideFooter />}
        disableScroll
        styleFlatList={{ flexGrow: 0, flexShrink: 0, height: 180, marginTop: -15 }}
        stepperBackgroundColor="color_02.100"
      />
    </ContainerWhiteGrow>
  );
};
