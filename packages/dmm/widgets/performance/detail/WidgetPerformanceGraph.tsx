import { useCurrencyFormatter, useScreenDimensions } from '@component-factory/base';
import { useMonthLong } from '@vantor/core/screen-kit';
import { LineAreaHistoryChart } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getPerformance } from '#state/base/selectors.ts';
import { toDomain } from './toDomain.ts';

/** On each side of the page, in points. */
export const HORIZONTAL_PADDING = 24;

const writeToday = (toMonthName: (month: number) => string) => {
  const now = new Date();
  return `${now.getDate()} ${toMonthName(now.getMonth() + 1)}`;
};

/** The cycle's spending day by day, over what is usual. */
export const WidgetPerformanceGraph = () => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  const { toMonthLong } = useMonthLong();
  const { width } = useScreenDimensions();
  const { averageAmount, points } = useSelector(getPerformance).performance;
  return (
    <LineAreaHistoryChart
      {...toDomain(points)}
      graphWidth={width - 2 * HORIZONTAL_PADDING}
      labels={{
        average: `${toCurrency(averageAmount)}  ${t('DMM.dashboard.generalView.activity.widgets.performance.detail.month')}`,
        today: writeToday((month) => toMonthLong(month, true).slice(0, 3)),
      }}
      data={{ points }}
    />
  );
};
