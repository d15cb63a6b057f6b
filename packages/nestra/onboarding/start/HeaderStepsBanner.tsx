import type { TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useLook = createLook<Record<'title' | 'text' | 'bold', TypographyAppearance>>({
  tvq: { title: 'subtitle-100-04', text: 'body-100-02', bold: 'body-100-04' },
  qx: { title: 'headline-75-01', text: 'body-200-01', bold: 'body-200-01' },
});

export const HeaderStepsBanner = () => {
  const { t } = useTranslation();
  const { title, text, bold } = useLook();
  return (
    <>
      <Typography appearance={title} sx={{ mb: 's4' }}>
        {t('nestra.onboarding.start.stepsBanner.title')}
      </Typography>
      <ComposableTypography
        text={t('nestra.onboarding.start.stepsBanner.text')}
        baseProps={{ appearance: text }}
        tags={{ b: { appearance: bold } }}
      />
    </>
  );
};
