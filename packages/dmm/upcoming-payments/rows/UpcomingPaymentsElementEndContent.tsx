import { TextBlock } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import type { PaymentProps } from './PaymentProps.ts';

const useFontWeight = createLook({ tvq: 'semiStrong', qx: 'strong' } as const);

/** How much is to be paid. */
export const UpcomingPaymentsElementEndContent = ({ item: { amount, isForecast }, isInDetailsView = false }: PaymentProps) => {
  const { t } = useTranslation();
  const fontWeight = useFontWeight();
  const value = {
    size: 'xxSmall',
    variant: isForecast ? 'neutral' : 'light',
    floatValue: amount,
    signed: isForecast || amount < 0,
  } as const;
  if (isInDetailsView) return <CurrencyWithPrivacy {...value} privacyVariant="light" />;
  return <TextBlock.Currency {...value} fontWeight={fontWeight} currency={t('DMM.suffixValue')} />;
};
