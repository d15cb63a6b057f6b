import { Box, pxToNumber, useCurrencyFormatter } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { getTooltipTextSize, getTooltipWidth } from '../utilities.ts';
import { BAR_WIDTH } from './measures.ts';

interface ChartTooltipProps {
  amount: number;
  /** Keeps the tooltips of the outer bars within the chart. */
  position: 'flex-start' | 'center' | 'flex-end';
}

/** Below the months' names. */
const TOP = 215;
/** The room that a tooltip has to lean to one side. */
const ROOM = 1.4;

const AmountTvq = ({ amount }: { amount: number }) => (
  <Box styles={{ width: getTooltipWidth(amount), justifyContent: 'center' }}>
    <TextBlock.Currency
      variant="dark"
      fontWeight="semiStrong"
      size={getTooltipTextSize(amount)}
      floatValue={amount}
      currency={useTranslation().t('DMM.suffixValue')}
    />
  </Box>
);
const AmountQx = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  return (
    <Box sx={{ ph: 's3' }}>
      <Typography appearance="body-100-01" colorToken="primary-dark">{`${toCurrency(amount)} ${t('DMM.suffixValue')}`}</Typography>
    </Box>
  );
};
const Amount = withMultiApp({ tvq: AmountTvq, qx: AmountQx });

/** The amount of a bar, below it. */
export const ChartTooltip = ({ amount, position }: ChartTooltipProps) => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  const width = ROOM * getTooltipWidth(amount);
  const side = pxToNumber(borderRadius.micro);
  return (
    <Box
      native={{ pointerEvents: 'none', 'aria-hidden': true }}
      styles={{ position: 'absolute', top: TOP, left: (BAR_WIDTH - width) / 2, width, flexDirection: 'column', alignItems: 'center' }}
    >
      <Box
        styles={{
          width: 0,
          height: 0,
          borderLeftWidth: side,
          borderRightWidth: side,
          borderBottomWidth: side,
          borderStyle: 'solid',
          borderLeftColor: 'transparent',
          borderRightColor: 'transparent',
          borderBottomColor: colorPalette.color_01[400],
        }}
      />
      <Box sx={{ bg: 'color_01.400', br: 'xxxSmall', pv: 's2' }} styles={{ alignSelf: position, alignItems: 'center' }}>
        <Amount amount={amount} />
      </Box>
    </Box>
  );
};
