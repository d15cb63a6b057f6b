/*
 * Wraps a masked text input so that its callers deal in numbers alone. The number becomes text on
 * the way in, and the changed text becomes a number again on the way out.
 */
import { INPUT_MASKS } from '@component-factory/base';
import { InputTextBlock, type InputTextBlockProps } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { MAX_INPUT_NUMBER, MIN_INPUT_NUMBER } from '#constants/formLimits.ts';

/**
 * The omitted props are set by the component itself, after the caller's props are spread.
 */
export type AmountBlockProps = Omit<InputTextBlockProps, 'value' | 'defaultValue' | 'onChange' | 'mask' | 'useMaskedValue'> & {
  /** 0 for none. */
  amount: number;
  /**
   * An emptied field tells 0, since `Number('')` is 0; that 0 is then shown as an empty field with
   * its placeholder.
   */
  onChangeAmount: (amount: number) => void;
  max?: number;
  /** None unless told. */
  decimals?: number;
};

/** An amount in euros, in large figures. */
export const AmountBlock = ({ amount, onChangeAmount, max = MAX_INPUT_NUMBER, decimals = 0, ...props }: AmountBlockProps) => {
  const { t } = useTranslation();
  return (
    <InputTextBlock
      name={t('nestra.amount')}
      size="xLarge"
      inputMode={decimals > 0 ? 'decimal' : 'numeric'}
      placeholder="0"
      suffix={t('nestra.currency')}
      showDefaultActionElement={false}
      {...props}
      value={amount || ''}
      mask={INPUT_MASKS.CURRENCY_CUSTOM({ thousandsSeparator: '.', decimalScale: decimals, min: MIN_INPUT_NUMBER, max })}
      onChange={(text) => onChangeAmount(Number(text))}
    />
  );
};
