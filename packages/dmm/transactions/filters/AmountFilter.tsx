import { Box } from '@component-factory/base';
import { InputField } from '@component-factory/components';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type FiltersDraft, isMaximumTooLow } from './draft.ts';
import { SectionTitle } from './SectionTitle.tsx';

const MAX_INPUT_VALUE = 9_999_999;
/** For a field's name beside the currency. */
const ROOM = 130;

const toBound = (text: string): number | undefined => {
  const bound = Number(text);
  return text === '' || Number.isNaN(bound) ? undefined : bound;
};

interface AmountFieldProps {
  label: string;
  bound?: number;
  error?: string;
  onChange: (bound?: number) => void;
}

const AmountField = ({ label, bound, error, onChange }: AmountFieldProps) => {
  const { t } = useTranslation();
  // Keeps what is being typed, such as the 0 of 0,50, for as long as it stands for the bound.
  const [typed, setTyped] = useState('');
  const change = (text: string) => {
    setTyped(text);
    onChange(toBound(text));
  };
  return (
    <Box styles={{ width: '45%', minWidth: ROOM }}>
      <InputField
        size="xxLarge"
        label={label}
        value={toBound(typed) === bound ? typed : bound || ''}
        inputMode="decimal"
        clearButton={false}
        mask={InputField.masks.CURRENCY({ suffix: t('DMM.suffixValue'), thousandsSeparator: '.', max: MAX_INPUT_VALUE })}
        errorMessage={error ? [error] : []}
        onChange={change}
      />
    </Box>
  );
};

interface AmountFilterProps {
  amount: FiltersDraft['amount'];
  setAmount: (amount: FiltersDraft['amount']) => void;
}

/** The least and the most that a transaction may come to. */
export const AmountFilter = ({ amount, setAmount }: AmountFilterProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's6' }}>
      <SectionTitle>{t('DMM.filter.amount.title')}</SectionTitle>
      <Box styles={{ justifyContent: 'space-between', alignItems: 'flex-start' }}>
        <AmountField label={t('DMM.filter.amount.inputField1')} bound={amount.min} onChange={(min) => setAmount({ ...amount, min })} />
        <AmountField
          label={t('DMM.filter.amount.inputField2')}
          bound={amount.max}
          error={isMaximumTooLow(amount) ? t('DMM.filter.amount.error.lowAmount') : undefined}
          onChange={(max) => setAmount({ ...amount, max })}
        />
      </Box>
    </Box>
  );
};
