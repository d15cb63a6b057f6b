import { Box, useSafeAreaInsets } from '@component-factory/base';
import { Button, Link, RoundButton, useActionLabels } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useOnboardingContext } from '@vantor/core/widgets/stories';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

const useSteps = () => {
  const { navigate } = useNestraNavigation();
  const { currentSlideIndex = 0, numberOfSlides = 0, goNextScreen } = useOnboardingContext();
  const isLast = currentSlideIndex === numberOfSlides - 1;
  const start = () => navigate(NestraPaths.NESTRA_ONBOARDING_START);
  return { isLast, start, goOn: isLast ? start : goNextScreen };
};

/** Without a first control the second one keeps its place. */
const Footer = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      styles={{
        position: 'absolute',
        bottom: 0,
        width: '100%',
        justifyContent: 'space-between',
        alignItems: 'center',
        paddingBottom: bottom,
      }}
      sx={{ ph: 's7', mb: 's7' }}
    >
      {children}
    </Box>
  );
};

const OnboardingSlideFooterTvq = () => {
  const { t } = useTranslation();
  const { forward } = useActionLabels();
  const { isLast, start, goOn } = useSteps();
  return (
    <Footer>
      {isLast ? (
        <Box />
      ) : (
        <Link
          appearance="secondary"
          testID="nestra-onboarding-link-button"
          middleContent={t('nestra.onboarding.stories.skipLink')}
          onPress={start}
        />
      )}
      <RoundButton
        size="large"
        testID="nestra-onboarding-next-button"
        icon={{ source: NavRight.Fill, customSvgSize: 20 }}
        accessibility={{ accessibilityLabel: forward }}
        onPress={goOn}
      />
    </Footer>
  );
};

const OnboardingSlideFooterQx = () => {
  const { t } = useTranslation();
  const { isLast, start, goOn } = useSteps();
  return (
    <Footer>
      {isLast ? (
        <Box />
      ) : (
        <Button size="medium" appearance="ghost" onPress={start}>
          {t('nestra.onboarding.stories.skipLink')}
        </Button>
      )}
      <Button size="medium" onPress={goOn}>
        {t('nestra.onboarding.stories.nextButton')}
      </Button>
    </Footer>
  );
};

/** The ways on from a story. */
export const OnboardingSlideFooter = withMultiApp({ tvq: OnboardingSlideFooterTvq, qx: OnboardingSlideFooterQx });
