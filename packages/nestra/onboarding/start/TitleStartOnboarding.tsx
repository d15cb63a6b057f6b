import { type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useAppearances = createLook<readonly [TypographyAppearance, TypographyAppearance]>({
  tvq: ['headline-75-04', 'headline-75-02'],
  qx: ['headline-300-01', 'headline-300-01'],
});

export const TitleStartOnboarding = () => {
  const { t } = useTranslation();
  const [first, second] = useAppearances();
  return (
    <>
      <Typography accessibilityRole="header" appearance={first} textAlign="center">
        {t('nestra.onboarding.start.title1')}
      </Typography>
      <Typography appearance={second} textAlign="center" sx={{ mb: 's7' }}>
        {t('nestra.onboarding.start.title2')}
      </Typography>
    </>
  );
};
