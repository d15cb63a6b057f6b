import { Box, INPUT_MASKS } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { MAX_LENGTH_DECIMAL, MAX_LENGTH_INPUT_NUMBER } from '#constants/formLimits.ts';
import { InputField } from '#fields/index.ts';
import { useLabelLook } from './useLabelLook.ts';

interface IncreaseFundInputProps {
  editable: boolean;
  /** Told 0 for an empty field. */
  onChange: (amount: number) => void;
}

const MASK = INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.', decimalScale: MAX_LENGTH_DECIMAL });

/** How much goes into the fund. */
export const IncreaseFundInput = ({ editable, onChange }: IncreaseFundInputProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's5' }}>
      <Typography appearance={useLabelLook()}>{t('nestra.emergencyFund.increaseFund.howMuch')}</Typography>
      <InputField
        testID="nestra-emergency-fund-deposit-input"
        label={t('nestra.amount')}
        inputMode="decimal"
        mask={MASK}
        maxLength={MAX_LENGTH_INPUT_NUMBER + MAX_LENGTH_DECIMAL}
        clearButton={false}
        spaceBetween={false}
        editable={editable}
        onChange={(text) => onChange(Number(text))}
      />
    </Box>
  );
};
