import { Box } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { TitleWithInfo } from '#components/info/TitleWithInfo.tsx';

const useLook = createLook({
  tvq: {
    title: 'DMM.settingsMonthlyCycle.title',
    subtitle: 'DMM.settingsMonthlyCycle.subTitle',
    titleAppearance: 'headline-75-01',
    subtitleAppearence: 'body-100-02',
    spacings: { containerBottom: 's8', titleBottom: 's6' },
  },
  qx: {
    title: 'DMM.settingsMonthlyCycleQx.title',
    subtitle: 'DMM.settingsMonthlyCycleQx.subTitle',
    titleAppearance: 'body-200-02',
    subtitleAppearence: 'body-100-01',
    spacings: { containerBottom: 's6', titleBottom: 's2' },
  },
} as const);

/** What the page asks, with an explanation of cycles. */
export const MonthlyCycleTitleInfoSettings = () => {
  const { title, subtitle, titleAppearance, subtitleAppearence, spacings } = useLook();
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's5', mb: spacings.containerBottom, gap: spacings.titleBottom }}>
      <TitleWithInfo
        text={t(title)}
        baseAppearance={titleAppearance}
        boldAppearance="headline-75-02"
        info={{ title: t('DMM.setupMonthlyCycle.tooltip.title'), subTitle: t('DMM.setupMonthlyCycle.tooltip.text') }}
        onOpenInfo={DmmFirebaseActionEventsCreators.settingsSelectDay.tooltip}
      />
      <ComposableTypography text={t(subtitle)} baseProps={{ appearance: subtitleAppearence }} tags={{ b: { appearance: 'body-100-04' } }} />
    </Box>
  );
};
