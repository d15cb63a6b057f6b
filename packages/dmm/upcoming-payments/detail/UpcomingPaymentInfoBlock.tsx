import { Box } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import type { PaymentProps } from '../rows/PaymentProps.ts';
import { ForecastNotice } from './ForecastNotice.tsx';

/** How much is to be paid, for what, and how sure that is. */
export const UpcomingPaymentInfoBlock = ({ item: { amount, description, isForecast } }: PaymentProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7', pb: isForecast ? 's0' : 's7' }}>
      <TextBlock content={{ type: 'values', size: 'xLarge', floatValue: amount, signed: amount < 0, suffix: t('DMM.suffixValue') }} />
      <Typography accessibilityRole="header" appearance="body-100-04" colorToken="primary-light" textAlign="center" textCase="upper">
        {description}
      </Typography>
      {isForecast && <ForecastNotice />}
    </Box>
  );
};
