import { Box, type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { createLook, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import type { DmmSubscription } from '#state/subscriptions/types.ts';

const useNameAppearance = createLook<TypographyAppearance>({ tvq: 'body-100-04', qx: 'body-100-03' });

const AmountTvq = ({ amount }: { amount: number }) => (
  <TextBlock content={{ type: 'values', floatValue: amount, suffix: '€', size: 'xLarge' }} />
);
const AmountQx = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  return (
    <Typography appearance="headline-200-03" colorToken="primary-light" textCase="upper" textAlign="center">
      {`${toCurrency(amount)} ${t('DMM.suffixValue')}`}
    </Typography>
  );
};
const Amount = withMultiApp({ tvq: AmountTvq, qx: AmountQx });

/** How much a subscription is, and whose. */
export const SubscriptionDetailInfoBlock = ({ name, amount }: Pick<DmmSubscription, 'name' | 'amount'>) => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4' }}>
    <Amount amount={amount} />
    <Typography appearance={useNameAppearance()} colorToken="primary-light" textCase="upper" textAlign="center">
      {name}
    </Typography>
  </Box>
);
