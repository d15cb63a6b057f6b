import { Box, type IconForm } from '@component-factory/base';
import { Chip, type ChipProps } from '@component-factory/components';
import { Time as TimeTvq } from '@component-factory/icons/aurelle';
import { Time as TimeQx } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { BARS_HEIGHT } from './bars/BarAreaChartConstants.ts';

interface UpcomingPaymentProps {
  onPress: () => void;
}

const ChartNavigationUpcomingPaymentCore = ({
  source,
  size,
  onPress,
}: UpcomingPaymentProps & Pick<ChipProps, 'size'> & { source: IconForm }) => {
  const { t } = useTranslation();
  return (
    <Box
      styles={{ position: 'absolute', width: '100%', height: BARS_HEIGHT, alignItems: 'center', justifyContent: 'flex-end', zIndex: 99 }}
      sx={{ pr: 's10' }}
      native={{ pointerEvents: 'box-none' }}
    >
      <Chip
        mode="rounded"
        appearance="secondary"
        size={size}
        icon={{ source }}
        label={t('DMM.generalViewDetail.title.payments')}
        onPress={onPress}
      />
    </Box>
  );
};

const ChartNavigationUpcomingPaymentTvq = (props: UpcomingPaymentProps) => (
  <ChartNavigationUpcomingPaymentCore {...props} source={TimeTvq.Outline} />
);
const ChartNavigationUpcomingPaymentQx = (props: UpcomingPaymentProps) => (
  <ChartNavigationUpcomingPaymentCore {...props} source={TimeQx.Outline} size="small" />
);

/** Leads to the next bar with payments to come. */
export const ChartNavigationUpcomingPayment = withMultiApp({
  tvq: ChartNavigationUpcomingPaymentTvq,
  qx: ChartNavigationUpcomingPaymentQx,
});
