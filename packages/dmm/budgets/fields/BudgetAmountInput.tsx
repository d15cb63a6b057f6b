import { Box, type ElementSizeKey, INPUT_MASKS, type SpacingToken } from '@component-factory/base';
import { type InputFieldHandle, InputTextBlock } from '@component-factory/components';
import { createLook, useKeyboardListener } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BUDGETS_MAX_INPUT_VALUE } from '#constants/limits.ts';
import { AverageLine } from './AverageLine.tsx';
import { AverageLink } from './AverageLink.tsx';
import { ErrorMessage } from './ErrorMessage.tsx';
import { useAverageBudget } from './useAverageBudget.ts';

interface BudgetAmountInputProps {
  /** Absent while the field is empty. */
  amount?: number;
  onChange: (amount?: number) => void;
}

const MASK = INPUT_MASKS.CURRENCY_BASE({ decimalScale: 2, min: 0, max: BUDGETS_MAX_INPUT_VALUE, thousandsSeparator: '.' });

/** From here on, a narrow screen can't show it at the usual size. */
const LONG_AMOUNT = 100_000;

interface Look {
  inputSize: ElementSizeKey;
  longSize: ElementSizeKey;
  radius: 'xxxSmall' | 'micro';
  spaceAboveLink: SpacingToken;
}
const useLook = createLook<Look>({
  tvq: { inputSize: 'xxLarge', longSize: 'xLarge', radius: 'xxxSmall', spaceAboveLink: 's5' },
  qx: { inputSize: 'medium', longSize: 'medium', radius: 'micro', spaceAboveLink: 's7' },
});

/** How much may be spent in a cycle. What was spent on average is offered; an amount that is missing is told once the field is left. */
export const BudgetAmountInput = ({ amount, onChange }: BudgetAmountInputProps) => {
  const { t } = useTranslation();
  const { inputSize, longSize, radius, spaceAboveLink } = useLook();
  const field = useRef<InputFieldHandle>(null);
  const [isLeft, setIsLeft] = useState(false);
  const average = useAverageBudget();
  // On Android the field keeps the focus when the customer closes the keyboard.
  useKeyboardListener({ keyboardDidHide: () => field.current?.blur() });
  const error =
    isLeft && !amount ? t(`DMM.budgets.createOverallBudget.input.${amount === undefined ? 'errorRequired' : 'errorAtLeast'}`) : undefined;

  return (
    <Box
      onPress={() => field.current?.focus()}
      tabIndex={-1}
      accessibility={{ native: { accessible: false } }}
      sx={{ p: 's6', br: radius, border: '1px solid', borderColor: 'color_01.80' }}
      styles={{ flexDirection: 'column', alignItems: 'center' }}
    >
      <InputTextBlock
        ref={field}
        name={t('DMM.budgets.createOverallBudget.input.title')}
        size={amount && amount >= LONG_AMOUNT ? longSize : inputSize}
        fontWeight="base"
        inputMode="decimal"
        placeholder="0"
        suffix={t('DMM.suffixValue')}
        mask={MASK}
        native={{ autoFocus: true, accessibilityHint: error }}
        value={amount ?? ''}
        infoMessage={average === undefined ? undefined : [<AverageLine key="average" average={average} />]}
        errorMessage={error ? [<ErrorMessage key="error">{error}</ErrorMessage>] : undefined}
        onChange={(text) => onChange(text ? Number(text) : undefined)}
        onFocus={() => setIsLeft(false)}
        onBlur={() => setIsLeft(true)}
      />
      {average !== undefined && (
        <Box sx={{ pt: spaceAboveLink }}>
          <AverageLink isUsed={amount === average} onPress={() => onChange(average)} />
        </Box>
      )}
    </Box>
  );
};
