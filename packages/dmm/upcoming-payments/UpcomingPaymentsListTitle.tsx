import { Box, pxToNumber, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DrawerInfoContent } from '#components/info/DrawerInfoContent.tsx';
import { InfoIconTooltip } from '#components/info/InfoIconTooltip.tsx';

/** Heads a list of upcoming payments, and explains in a drawer what they are. */
export const UpcomingPaymentsListTitle = ({ appearance }: { appearance: TypographyAppearance }) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const drawer = useRef<DrawerHandle>(null);
  const explain = () => {
    DmmFirebaseActionEventsCreators.widgetUpcomingPayments.tooltip();
    drawer.current?.show();
  };
  const title = t('DMM.generalViewDetail.tooltip.title');
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's4', ph: 's7' }}>
      <Typography appearance={appearance} colorToken="primary-light">
        {t('DMM.generalViewDetail.listHeader.Payments')}
      </Typography>
      <InfoIconTooltip onInfoIconPress={explain} />
      <Drawer ref={drawer} bottomSafeArea={pxToNumber(spacing.s7)} dialog={{ label: title }}>
        <DrawerInfoContent title={title} subTitle={t('DMM.generalViewDetail.tooltip.content')} />
      </Drawer>
    </Box>
  );
};
