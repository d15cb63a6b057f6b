import { Box } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { PrivacyAmountMask } from '#components/amounts/PrivacyAmountMask.tsx';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';
import type { PaymentProps } from '../rows/PaymentProps.ts';
import { ForecastNotice } from './ForecastNotice.tsx';

/** How much is to be paid, for what, and how sure that is. */
export const UpcomingPaymentInfoBlock = ({ item: { amount, description, isForecast } }: PaymentProps) => {
  const { t } = useTranslation();
  const isPrivate = useSelector(selectDmmPrivacyMode);
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7', pb: isForecast ? 's0' : 's7' }}>
      {isPrivate ? (
        <PrivacyAmountMask variant="light" size="xLarge" />
      ) : (
        <TextBlock content={{ type: 'values', size: 'xLarge', floatValue: amount, signed: amount < 0, suffix: t('DMM.suffixValue') }} />
      )}
      <Typography appearance="body-100-04" colorToken="primary-light" textAlign="center" textCase="upper">
        {description}
      </Typography>
      {isForecast && <ForecastNotice />}
    </Box>
  );
};
