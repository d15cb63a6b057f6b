import { Box } from '@component-factory/base';
import { InputTextBlock } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { AMOUNT_MASK } from '#fields/index.ts';

interface RuleAmountInputProps {
  /** What the field begins with. */
  initialAmount?: number;
  /** The account doesn't hold it. */
  isTooMuch: boolean;
  /** Told 0 for an empty field. */
  onChange: (amount: number) => void;
}

/** How much a rule moves each time. */
export const RuleAmountInput = ({ initialAmount, isTooMuch, onChange }: RuleAmountInputProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ pt: 's8' }}>
      <InputTextBlock
        testID="nestra-rule-amount-input"
        name={t('nestra.amount')}
        size="xLarge"
        inputMode="decimal"
        placeholder="0"
        suffix={t('nestra.currency')}
        showDefaultActionElement={false}
        native={{ autoFocus: true }}
        mask={AMOUNT_MASK}
        defaultValue={initialAmount}
        errorMessage={isTooMuch ? [t('nestra.operations.inputError')] : undefined}
        onChange={(text) => onChange(Number(text))}
      />
    </Box>
  );
};
