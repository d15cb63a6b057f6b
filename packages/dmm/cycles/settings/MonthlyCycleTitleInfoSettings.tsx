import { Box, type SxSpace, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { TitleWithInfo } from '#components/info/TitleWithInfo.tsx';

interface Look {
  title: string;
  subtitle: string;
  titleAppearance: TypographyAppearance;
  subtitleAppearence: TypographyAppearance;
  spacings: { containerBottom: SxSpace; titleBottom: SxSpace };
}

const MonthlyCycleTitleInfoSettingsCore = ({ title, subtitle, titleAppearance, subtitleAppearence, spacings }: Look) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's5', mb: spacings.containerBottom, gap: spacings.titleBottom }}>
      <TitleWithInfo
        text={title}
        baseAppearance={titleAppearance}
        boldAppearance="headline-75-02"
        info={{ title: t('DMM.setupMonthlyCycle.tooltip.title'), subTitle: t('DMM.setupMonthlyCycle.tooltip.text') }}
        onOpenInfo={DmmFirebaseActionEventsCreators.settingsSelectDay.tooltip}
      />
      <ComposableTypography text={subtitle} baseProps={{ appearance: subtitleAppearence }} tags={{ b: { appearance: 'body-100-04' } }} />
    </Box>
  );
};

const MonthlyCycleTitleInfoSettingsTvq = () => {
  const { t } = useTranslation();
  return (
    <MonthlyCycleTitleInfoSettingsCore
      title={t('DMM.settingsMonthlyCycle.title')}
      subtitle={t('DMM.settingsMonthlyCycle.subTitle')}
      titleAppearance="headline-75-01"
      subtitleAppearence="body-100-02"
      spacings={{ containerBottom: 's8', titleBottom: 's6' }}
    />
  );
};
const MonthlyCycleTitleInfoSettingsQx = () => {
  const { t } = useTranslation();
  return (
    <MonthlyCycleTitleInfoSettingsCore
      title={t('DMM.settingsMonthlyCycleQx.title')}
      subtitle={t('DMM.settingsMonthlyCycleQx.subTitle')}
      titleAppearance="body-200-02"
      subtitleAppearence="body-100-01"
      spacings={{ containerBottom: 's6', titleBottom: 's2' }}
    />
  );
};

/** What the page asks, with an explanation of cycles. */
export const MonthlyCycleTitleInfoSettings = withMultiApp({
  tvq: MonthlyCycleTitleInfoSettingsTvq,
  qx: MonthlyCycleTitleInfoSettingsQx,
});
