import { useCurrencyFormatter } from '@component-factory/base';
import { useTranslation } from 'react-i18next';

/** Writes an amount, with cents only where there are some. */
export const useShortAmount = () => {
  const format = useCurrencyFormatter();
  return (amount: number): string => format(amount, Number.isInteger(amount));
};

/** Writes it with its currency. */
export const useAmountText = () => {
  const { t } = useTranslation();
  const write = useShortAmount();
  return (amount: number): string => `${write(amount)} ${t('nestra.currency')}`;
};
