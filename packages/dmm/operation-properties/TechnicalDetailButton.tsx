import { Box } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { lowerFirst, noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { UpcomingPaymentTechnicalDetailType } from '#enums/UpcomingPaymentTechnicalDetailType.ts';
import type { UpcomingPaymentTechnicalDetail } from '#state/payments/types.ts';
import { openTechnicalDetail } from './openTechnicalDetail.ts';

/** Leads to the order behind an upcoming payment, if there is one. It stands at the bottom of what holds it. */
export const TechnicalDetailButton = ({ type, technicalDetailByType }: UpcomingPaymentTechnicalDetail) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  if (type === UpcomingPaymentTechnicalDetailType.NoDetail) return null;

  const label = t(`DMM.dashboard.detailsView.upcomingPayments.technicalDetail.${lowerFirst(type) as Uncapitalize<typeof type>}`);
  const open = () => {
    DmmFirebaseActionEventsCreators.widgetUpcomingPaymentsDetail.manage(label);
    openTechnicalDetail(type, technicalDetailByType).catch(noop); // told on the console already
  };
  return (
    <Box styles={{ position: 'absolute', left: 0, right: 0, bottom: spacing.s6 }}>
      <ButtonApp appearance="primary" fixedWidth onPress={open}>
        {label}
      </ButtonApp>
    </Box>
  );
};
