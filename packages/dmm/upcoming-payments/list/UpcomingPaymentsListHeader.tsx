import { Box, type TypographyAppearance } from '@component-factory/base';
import { createLook, useMonthLong } from '@vantor/core/screen-kit';
import { getUTCDate } from '@vantor/core/utilities';
import { sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { GeneralViewDetailCalendar } from '#general-view/calendar/GeneralViewDetailCalendar.tsx';
import { GeneralViewTitle } from '#general-view/GeneralViewTitle.tsx';
import { getNextCycle } from '#state/cycles/selectors.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';
import { UpcomingPaymentsListTitle } from '../UpcomingPaymentsListTitle.tsx';
import { useListedPayments } from './useListedPayments.ts';
import { selectCurrentCycle } from './usePeriodPayments.ts';

interface UpcomingPaymentsListHeaderProps {
  /** Of the whole period. */
  payments: readonly UpcomingPayment[];
  /** That the period stands for, 1 to 12. */
  month: number;
}

const useTitleAppearance = createLook<TypographyAppearance>({ tvq: 'subtitle-100-04', qx: 'subtitle-200-01' });

/** What a period will cost, and on which days. */
export const UpcomingPaymentsListHeader = ({ payments, month }: UpcomingPaymentsListHeaderProps) => {
  const { t } = useTranslation();
  const { toMonthLong } = useMonthLong();
  const appearance = useTitleAppearance();
  const { requestState, hasAtLeastOneUpcomingPaymentError } = useListedPayments();
  const areNone = payments.length === 0;
  const isKnown = !areNone || (requestState === RequestState.SUCCESS && !hasAtLeastOneUpcomingPaymentError);
  const cycle = useSelector(selectCurrentCycle);
  const nextCycle = useSelector(getNextCycle);
  const days = useMemo(() => payments.map(({ dueDate }) => getUTCDate(dueDate)), [payments]);
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's8', pt: 's6', pb: 's8' }}>
        {isKnown && (
          <GeneralViewTitle
            showEmptyStateTitle={areNone}
            title={t('DMM.generalViewDetail.payments')}
            description={t('DMM.generalViewDetail.toPayinCycleMonth')}
            amount={Math.abs(sumBy(payments, ({ amount }) => amount))}
            cycleMonth={toMonthLong(month, true)}
          />
        )}
      </Box>
      {cycle && (
        <GeneralViewDetailCalendar
          highlightedDays={days}
          cycleStart={cycle.startDate}
          cycleEnd={cycle.endDate}
          nextCycleStart={nextCycle?.startDate}
          nextCycleEnd={nextCycle?.endDate}
        />
      )}
      <Box sx={{ pt: 's8', pb: 's4' }}>
        <UpcomingPaymentsListTitle appearance={appearance} />
      </Box>
    </Box>
  );
};
