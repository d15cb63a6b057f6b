import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { AMOUNT_MASK, InputField } from '#fields/index.ts';
import { useLabelLook } from './useLabelLook.ts';

interface IncreaseFundInputProps {
  editable: boolean;
  /** Told 0 for an empty field. */
  onChange: (amount: number) => void;
}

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
        mask={AMOUNT_MASK}
        clearButton={false}
        spaceBetween={false}
        editable={editable}
        onChange={(text) => onChange(Number(text))}
      />
    </Box>
  );
};
