import { useCurrencyFormatter } from '@component-factory/base';
import { useTranslation } from 'react-i18next';

/** Writes an amount with its currency, and with cents only where there are some. */
export const useAmountText = () => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  return (amount: number): string => `${format(amount, Number.isInteger(amount))} ${t('nestra.currency')}`;
};
