import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { MAX_LENGTH_INPUT_NUMBER } from '#constants/formLimits.ts';
import { GOAL_CALENDAR } from '#constants/goalCalendar.ts';
import { DatePickerInputBlock, InputField } from '#fields/index.ts';
import type { GoalForm } from './useGoalForm.ts';

/** A goal that was made elsewhere may have cents. */
const AMOUNT = /^\d*([.,]\d{0,2})?$/;

/** How much the goal needs, and when. */
export const EditGoalFields = ({ amount, setAmount, date, setDate, expiredDate, confirmDate }: GoalForm) => {
  const { t } = useTranslation();
  const [text, setText] = useState(amount ? String(amount) : '');
  const type = (typed = '') => {
    if (!AMOUNT.test(typed)) return;
    setText(typed);
    setAmount(Number(typed.replace(',', '.')));
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's6' }}>
      <Typography appearance="subtitle-100-02">{t('nestra.goals.editGoal.subtitle')}</Typography>
      <InputField
        testID="nestra-edit-goal-amount"
        label={t('nestra.amount')}
        size="xxLarge"
        inputMode="numeric"
        maxLength={MAX_LENGTH_INPUT_NUMBER}
        clearButton
        spaceBetween={false}
        value={text}
        onChange={type}
      />
      <DatePickerInputBlock
        {...GOAL_CALENDAR}
        infoInput={{ type: 'inputField', label: t('nestra.goals.editGoal.inputDatePicker') }}
        activeDate={date}
        updateDate={setDate}
        expiredDate={expiredDate}
        onPressConfirm={confirmDate}
      />
    </Box>
  );
};
