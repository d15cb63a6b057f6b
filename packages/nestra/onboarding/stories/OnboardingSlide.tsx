import type { TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, leaveHeight } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useLook = createLook<Record<'text' | 'bold', TypographyAppearance>>({
  tvq: { text: 'headline-75-01', bold: 'headline-75-02' },
  qx: { text: 'body-200-01', bold: 'headline-300-01' },
});

interface OnboardingSlideProps {
  textI18nKey: `nestra.onboarding.stories.screen.${1 | 2 | 3}`;
}

/** What one of the stories says. */
export const OnboardingSlide = ({ textI18nKey }: OnboardingSlideProps) => {
  const { t } = useTranslation();
  const { text, bold } = useLook();
  return (
    <ComposableTypography
      text={t(textI18nKey)}
      textAlign="center"
      // Android would write the second brand's large letters in the lines of the small ones, one over the other.
      baseProps={leaveHeight({ accessibilityRole: 'header', appearance: text, sx: { mh: 's7' } })}
      tags={{ b: { appearance: bold } }}
    />
  );
};
