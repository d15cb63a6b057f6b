import { useCurrencyFormatter } from '@component-factory/base';
import { useActionLabels } from '@component-factory/components';
import { useDatesText, useMonthLong } from '@vantor/core/screen-kit';
import { getUTCDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';
import type { ChartPoint } from '../types.ts';

/** What a screen reader hears of a bar: its time and its amounts. */
export const useDescribeBar = () => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { hiddenAmount, unknownAmount } = useActionLabels();
  const { toMonthLong } = useMonthLong();
  const { toDateText } = useDatesText();
  const isPrivate = useSelector(selectDmmPrivacyMode);

  const toTime = ({ date, xAxisLabel, name = xAxisLabel, extraData }: ChartPoint) => {
    if (!date) return name;
    if (extraData?.endDate) return toDateText(date, extraData.endDate);
    const day = getUTCDate(date);
    return t('DMM.dayOfMonth', { day: day.getUTCDate(), month: toMonthLong(day.getUTCMonth() + 1, true) });
  };
  const toPayments = (count = 0) => {
    if (count === 0) return undefined;
    const labels = 'DMM.shared.graph.mainValue.labels';
    return count === 1 ? t(`${labels}.oneUpcomingPayment`) : t(`${labels}.multipleUpcomingPayments`, { upcomingOccurrences: count });
  };
  const toAmount = (amount = 0) => (Number.isNaN(amount) ? unknownAmount : `${format(amount)} ${t('DMM.suffixValue')}`);
  return (bar: ChartPoint): string => {
    const amount = isPrivate ? hiddenAmount : toAmount(bar.y);
    return [toTime(bar), amount, toPayments(bar.extraData?.upcomingOccurrences)].filter(Boolean).join(', ');
  };
};
