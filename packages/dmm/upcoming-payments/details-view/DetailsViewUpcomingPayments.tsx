import { Box, type SxRecord, type TypographyAppearance } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';
import { CalloutForecastElement } from '../rows/CalloutForecastElement.tsx';
import { UpcomingPaymentElement } from '../rows/UpcomingPaymentElement.tsx';
import { UpcomingPaymentsListItemSeparator } from '../rows/UpcomingPaymentsListItemSeparator.tsx';
import { UpcomingPaymentsListTitle } from '../UpcomingPaymentsListTitle.tsx';

interface DetailsViewUpcomingPaymentsProps {
  /** Shown in this order. */
  upcomingPaymentsByDay: readonly UpcomingPayment[];
}

const useLook = createLook<{ title: TypographyAppearance; frame?: SxRecord }>({
  tvq: { title: 'body-200-03' },
  qx: { title: 'subtitle-200-01', frame: { border: '1px solid', borderColor: 'color_01.70' } },
});

const DetailsViewUpcomingPaymentsList = ({ payments }: { payments: readonly UpcomingPayment[] }) =>
  payments.map((item, index) => (
    <Fragment key={`${item.accountId}${item.paymentId}`}>
      {index > 0 && <UpcomingPaymentsListItemSeparator />}
      {item.isForecast ? <CalloutForecastElement item={item} isInDetailsView /> : <UpcomingPaymentElement item={item} isInDetailsView />}
    </Fragment>
  ));

/** What is to be paid on the day or in the week that is selected in a chart. */
export const DetailsViewUpcomingPayments = ({ upcomingPaymentsByDay }: DetailsViewUpcomingPaymentsProps) => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { title, frame } = useLook();
  if (upcomingPaymentsByDay.length === 0) return null;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ gap: 's6' }}>
      <UpcomingPaymentsListTitle appearance={title} />
      <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's6', pt: 's6', pb: 's7', br: 'xxxSmall', bg: 'color_01.50', ...frame }}>
        <DetailsViewUpcomingPaymentsList payments={upcomingPaymentsByDay} />
        <Box styles={{ width: '100%', justifyContent: 'center' }} sx={{ pt: 's6' }}>
          <Link
            size="medium"
            middleContent={t('DMM.transactions.seeAllUpcoming')}
            endContent={NavRight.Outline}
            onPress={() => navigate(DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS, {})}
          />
        </Box>
      </Box>
    </Box>
  );
};
