import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { TitleWithInfo } from '#components/info/TitleWithInfo.tsx';

type Look = Record<'title' | 'boldTitle' | 'subtitle' | 'boldSubtitle', TypographyAppearance>;

const MonthlyCycleTitleInfoCore = ({ title, boldTitle, subtitle, boldSubtitle }: Look) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's5', mb: 's7', gap: 's5' }}>
      <TitleWithInfo
        text={t('DMM.setupMonthlyCycle.title')}
        baseAppearance={title}
        boldAppearance={boldTitle}
        info={{ title: t('DMM.setupMonthlyCycle.tooltip.title'), subTitle: t('DMM.setupMonthlyCycle.tooltip.text') }}
        onOpenInfo={DmmFirebaseActionEventsCreators.setupSelectDate.tooltip}
      />
      <ComposableTypography
        text={t('DMM.setupMonthlyCycle.subTitle')}
        baseProps={{ appearance: subtitle }}
        tags={{ b: { appearance: boldSubtitle } }}
      />
    </Box>
  );
};

const MonthlyCycleTitleInfoTvq = () => (
  <MonthlyCycleTitleInfoCore title="headline-75-01" boldTitle="headline-75-02" subtitle="body-100-02" boldSubtitle="body-100-04" />
);
const MonthlyCycleTitleInfoQx = () => (
  <MonthlyCycleTitleInfoCore title="body-200-02" boldTitle="body-200-02" subtitle="body-100-01" boldSubtitle="body-100-01" />
);

/** What the page asks, with an explanation of cycles. */
export const MonthlyCycleTitleInfo = withMultiApp({ tvq: MonthlyCycleTitleInfoTvq, qx: MonthlyCycleTitleInfoQx });
