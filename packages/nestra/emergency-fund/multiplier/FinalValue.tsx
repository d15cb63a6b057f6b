import { Box } from '@component-factory/base';
import { ComposableTypography, TextBlock, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import type { EMERGENCY_FUND_MULTIPLIERS } from '#constants/formLimits.ts';
import { useCountedAmount } from './useCountedAmount.ts';

interface FinalValueProps {
  emergencyFundGoal: number;
  /** The multiplier that the goal comes from. */
  numberPressed: (typeof EMERGENCY_FUND_MULTIPLIERS)[number];
}

const useContent = ({ emergencyFundGoal, numberPressed }: FinalValueProps) => {
  const { t } = useTranslation();
  return {
    amount: useCountedAmount(emergencyFundGoal),
    isWhole: Number.isInteger(emergencyFundGoal),
    currency: t('nestra.currency'),
    description: t('nestra.emergencyFund.multiplierDefinition.finalValue', { returnObjects: true })[numberPressed],
  };
};

const PILL_HEIGHT = 56;

const FinalValueTvq = (props: FinalValueProps) => {
  const { amount, isWhole, currency, description } = useContent(props);
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7', pt: 's6' }}>
      <Box
        styles={{ height: PILL_HEIGHT, marginBottom: -PILL_HEIGHT / 2, alignItems: 'center', zIndex: 1 }}
        sx={{ ph: 's8', br: 'large', bg: 'color_01.50', shadow: 'shadow_03' }}
      >
        <TextBlock content={{ type: 'values', size: 'large', floatValue: amount, hideDecimal: isWhole, suffix: currency }} />
      </Box>
      <Box
        styles={{ width: '100%', flexDirection: 'column', paddingTop: PILL_HEIGHT / 2 }}
        sx={{ ph: 's7', pb: 's7', br: 'xxxSmall', bg: 'color_01.70' }}
      >
        <ComposableTypography
          text={description}
          textAlign="center"
          baseProps={{ appearance: 'body-75-02', sx: { mt: 's6' } }}
          tags={{ b: { appearance: 'body-75-04' } }}
        />
      </Box>
    </Box>
  );
};

const FinalValueQx = (props: FinalValueProps) => {
  const { amount, isWhole, currency, description } = useContent(props);
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', mt: 's6', p: 's7', gap: 's5', br: 'nano', bg: 'color_01.70' }}>
      <TextBlock.Currency size="large" floatValue={amount} decimalScale={2} hideCents={isWhole} currency={currency} />
      <Typography appearance="body-75-01">{description}</Typography>
    </Box>
  );
};

/** What the fund is to hold, and for whom that is right. */
export const FinalValue = withMultiApp({ tvq: FinalValueTvq, qx: FinalValueQx });
