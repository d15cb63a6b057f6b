import { Box, useScreenDimensions } from '@component-factory/base';
import { toCalendarDay } from '@component-factory/base/dates';
import { Typography } from '@component-factory/components';
import { createLook, useMonthLong } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getUpcomingPayments } from '#state/payments/selectors.ts';
import { useGetTextBlockAmountSize } from '#widgets/amounts/useGetTextBlockAmountSize.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { Error } from '#widgets/frame/Error.tsx';
import { useWidgetPress } from '#widgets/frame/useWidgetPress.ts';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { WidgetTitle } from '#widgets/frame/WidgetTitle.tsx';
import { UpcomingPaymentsValue } from './UpcomingPaymentsValue.tsx';
import { type DuePayments, useSchedulePayments } from './useSchedulePayments.ts';

const useLook = createLook({
  tvq: {
    tileColor: 'color_01.400',
    month: { appearance: 'microcopy-25-02', colorToken: 'primary-dark' },
    day: { appearance: 'body-100-07', colorToken: 'primary-dark' },
    emptyText: { appearance: 'microcopy-100-03' },
    debits: { appearance: 'microcopy-50-02', colorToken: 'secondary-light' },
  },
  qx: {
    tileColor: 'color_01.70',
    month: { appearance: 'microcopy-25-03' },
    day: { appearance: 'body-100-07' },
    emptyText: { appearance: 'microcopy-100-06', colorToken: 'secondary-light' },
    debits: { appearance: 'microcopy-100-02', colorToken: 'secondary-light' },
  },
} as const);

/** Narrower ones have no room for a tile and an amount of the usual size. */
const USUAL_SCREEN = 360;

const CalendarTile = ({ date, width }: { date: string; width: number }) => {
  const { tileColor, month, day } = useLook();
  const { toMonthLong } = useMonthLong();
  const calendarDay = toCalendarDay(date);
  return (
    <Box sx={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'center', w: width, h: 38, br: 'micro', bg: tileColor }}>
      <Typography {...month}>
        {toMonthLong(calendarDay.getUTCMonth() + 1)
          .slice(0, 3)
          .toUpperCase()}
      </Typography>
      <Typography {...day}>{calendarDay.getUTCDate()}</Typography>
    </Box>
  );
};

const Payments = ({ totalAmount, next }: DuePayments) => {
  const { emptyText, debits } = useLook();
  const { t } = useTranslation();
  const { valueSize } = useGetTextBlockAmountSize({ key: 'xxSmall' });
  const isNarrow = useScreenDimensions().width < USUAL_SCREEN;
  const press = useWidgetPress('schedulePayments', DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS, {});
  return (
    <WidgetContent onPress={press} sx={{ pt: 's2' }}>
      <WidgetTitle sx={{ mr: 's5' }}>{t('DMM.dashboard.generalView.activity.widgets.schedulePayments.title')}</WidgetTitle>
      <UpcomingPaymentsValue totalAmount={totalAmount} />
      <Box styles={{ alignItems: 'center', marginTop: 20 }}>
        {next ? (
          <>
            <CalendarTile date={next.date} width={isNarrow ? 32 : 40} />
            <Box sx={{ flexDirection: 'column', flexShrink: 1, ml: isNarrow ? 's2' : 's5', mr: 'sN6' }}>
              <Typography {...debits}>
                {t(`DMM.dashboard.generalView.activity.widgets.schedulePayments.nrDebits.${next.debits > 1 ? 'plural' : 'single'}`, {
                  debits: next.debits,
                })}
              </Typography>
              <CurrencyWithPrivacy privacyVariant="light" floatValue={next.amount} size={isNarrow ? 'xxxSmall' : valueSize(next.amount)} />
            </Box>
          </>
        ) : (
          <>
            <Box sx={{ w: 2, h: 40, mr: 's4', bg: 'color_02.100' }} />
            <Typography {...emptyText} sx={{ flexShrink: 1 }}>
              {t('DMM.dashboard.generalView.activity.widgets.schedulePayments.emptyText')}
            </Typography>
          </>
        )}
      </Box>
    </WidgetContent>
  );
};

/** What is still to be paid in the current cycle, and when the next payment is due. */
export const SchedulePayments = () => {
  const { t } = useTranslation();
  const { requestState, hasAtLeastOneUpcomingPaymentError } = useSelector(getUpcomingPayments);
  const due = useSchedulePayments();
  const areNoneKnown = !due.next && hasAtLeastOneUpcomingPaymentError;
  const { retry, isLoading } = useWidgetRetry(DMMActions.payments.fetchUpcomingPaymentsRequest);
  if (requestState === RequestState.ERROR || (areNoneKnown && requestState === RequestState.SUCCESS)) {
    return (
      <DashboardCardWidget height={WidgetSizes.XS}>
        <Error title={t('DMM.dashboard.generalView.activity.widgets.schedulePayments.title')} onPress={retry} />
      </DashboardCardWidget>
    );
  }
  return (
    <DashboardCardWidget height={WidgetSizes.XS} isLoading={isLoading || requestState === RequestState.LOADING}>
      <Payments {...due} />
    </DashboardCardWidget>
  );
};
