import { Box, useHandler } from '@component-factory/base';
import type { InputFieldHandle } from '@component-factory/components';
import { ChipsCarousel, ConvertPxToNumber, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { debounce } from 'es-toolkit';
import { useEffect, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useShortAmount } from '#components/useAmountText.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { MAX_LENGTH_DECIDE_LATER } from '#constants/formLimits.ts';
import { AmountBlock } from '#fields/index.ts';
import { StepBody } from './StepBody.tsx';
import { useAmountSuggestions } from './useAmountSuggestions.ts';
import { STEPS, usePutAside } from './usePutAside.ts';

const TITLES = {
  WEEK: 'nestra.newGoal.decideLater.cardAmountTitleWeekly',
  MONTH: 'nestra.newGoal.decideLater.cardAmountTitleMonthly',
  UNIQUE: 'nestra.newGoal.decideLater.cardAmountTitle',
} as const;

/** Without a further key the amount counts as typed. */
const TYPING_TIME = 1000;
const events = NestraFirebaseActionEventsCreators.decideLaterAmount;

/** Asks how much is put aside each time. */
export const FormAmount = () => {
  const { t } = useTranslation();
  const write = useShortAmount();
  const { s3 } = useDesignSystemTheme().spacing;
  const { form, currentStep, frequency = 'UNIQUE', amount, date } = usePutAside();
  const { amountsSuggestions } = useAmountSuggestions(useSelectedAccountId());
  const field = useRef<InputFieldHandle>(null);

  const store = (value: number) => {
    form.updateFormData({ name: 'Amount', data: { value } });
    if (value > 0) return;
    form.setItemEnable({ indexItem: STEPS.date, enable: false });
    form.unsubmitForm();
  };
  const advance = () => {
    field.current?.blur();
    if (frequency === 'UNIQUE') return form.submitForm();
    // The customer may be at another step by now.
    if (currentStep === STEPS.amount) form.changeToItem({ indexItem: STEPS.date });
    else form.setItemEnable({ indexItem: STEPS.date, enable: true });
    if (date) form.submitForm();
  };
  const take = useHandler((typed: number) => {
    if (amountsSuggestions.includes(typed)) events.amountChip(String(typed));
    else events.amountInput(String(typed));
    advance();
  });
  const takeLater = useMemo(() => debounce(take, TYPING_TIME), [take]);
  useEffect(() => () => takeLater.flush(), [takeLater]);

  const type = (typed: number) => {
    takeLater.cancel();
    store(typed);
    if (typed > 0) takeLater(typed);
  };
  const choose = (suggestion: number) => {
    takeLater.cancel();
    store(suggestion);
    advance();
  };
  return (
    <StepBody title={t(TITLES[frequency])} height={250}>
      <Box sx={{ pt: 's8' }}>
        <AmountBlock
          ref={field}
          testID="nestra-decidelater-input-amount"
          max={MAX_LENGTH_DECIDE_LATER}
          amount={amount}
          onChangeAmount={type}
        />
      </Box>
      {amountsSuggestions.length > 0 && (
        <Box>
          <ChipsCarousel
            testIdAll="nestra-decidelater-amount-chip"
            marginBetweenChip={ConvertPxToNumber(s3)}
            items={amountsSuggestions.map(write)}
            indexSelected={amountsSuggestions.indexOf(amount)}
            onPressChip={(index) => choose(amountsSuggestions[index]!)}
          />
        </Box>
      )}
    </StepBody>
  );
};
