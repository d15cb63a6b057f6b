import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { CalendarHorizontalViews, useCalendarBounds } from '#fields/index.ts';
import { toLocalDay } from '#fields/toLocalDay.ts';
import { RULE_CALENDAR } from '#rules/ruleCalendar.ts';
import { StepBody } from './StepBody.tsx';
import { usePutAside } from './usePutAside.ts';

/** Asks from when on money is put aside. */
export const FormDate = () => {
  const { t } = useTranslation();
  const { form, date } = usePutAside();
  const choose = (day: Date) => {
    form.updateFormData({ name: 'Date', data: { date: day.toISOString() } });
    form.submitForm();
    NestraFirebaseActionEventsCreators.decideLaterDate.dateChip();
  };
  return (
    <StepBody title={t('nestra.newGoal.decideLater.cardInitDateTitle')} height={430}>
      <CalendarHorizontalViews
        {...useCalendarBounds(RULE_CALENDAR)}
        hideTitle
        selection={date ? toLocalDay(date).f() : undefined}
        onDateChange={choose}
      />
    </StepBody>
  );
};
