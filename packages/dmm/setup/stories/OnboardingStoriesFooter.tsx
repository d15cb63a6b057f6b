import { Box } from '@component-factory/base';
import { Link, RoundButton, useActionLabels } from '@component-factory/components';
import { useOnboardingContext } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { storyEvents } from './storyEvents.ts';

/** Leads through the stories, or past them. */
export const OnboardingStoriesFooter = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const icons = useGetMappingIcons();
  const { forward } = useActionLabels();
  const { currentSlideIndex = 0, numberOfSlides = 1, goNextScreen } = useOnboardingContext();
  const { skip, goOn } = storyEvents(currentSlideIndex);
  const isLast = currentSlideIndex === numberOfSlides - 1;
  const leave = () => navigate(DMMPaths.DMM_SETUP_INTERSTITIAL);
  return (
    <>
      {!isLast && (
        <Box styles={{ position: 'absolute', left: 40, bottom: 39 }}>
          <Link
            size="large"
            appearance="secondary"
            middleContent={t('DMM.onboarding.stories.footer.skip')}
            onPress={() => {
              skip?.();
              leave();
            }}
          />
        </Box>
      )}
      <Box styles={{ position: 'absolute', right: 24, bottom: 24 }}>
        <RoundButton
          size="xLarge"
          icon={{ source: icons[IconsKeys.ArrowRightO], svgProps: { fill: 'white' } }}
          accessibility={{ accessibilityLabel: forward }}
          onPress={() => {
            goOn();
            if (isLast) leave();
            else goNextScreen();
          }}
        />
      </Box>
    </>
  );
};
