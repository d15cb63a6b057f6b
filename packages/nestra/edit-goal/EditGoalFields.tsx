import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { GOAL_CALENDAR } from '#constants/goalCalendar.ts';
import { AMOUNT_MASK, DatePickerInputBlock, InputField } from '#fields/index.ts';
import type { GoalForm } from './useGoalForm.ts';

/** How much the goal needs, and when. */
export const EditGoalFields = ({ typedAmount, setAmount, date, setDate, expiredDate, confirmDate }: GoalForm) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's6' }}>
      <Typography appearance="subtitle-100-02">{t('nestra.goals.editGoal.subtitle')}</Typography>
      <InputField
        testID="nestra-edit-goal-amount"
        label={t('nestra.amount')}
        size="xxLarge"
        inputMode="decimal"
        mask={AMOUNT_MASK}
        clearButton
        spaceBetween={false}
        value={typedAmount}
        onChange={setAmount}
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
