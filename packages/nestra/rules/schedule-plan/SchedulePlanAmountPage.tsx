import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FrequencyType } from '#enums/FrequencyType.ts';
import { toLocalDay } from '#fields/toLocalDay.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { RuleAmountStep } from '#rules/steps/RuleAmountStep.tsx';

/** Asks how much the scheduled plan moves each time. */
export const SchedulePlanAmountPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const { amount, frequency, date } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT>().params;
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRulesSchedulePlanAmount(), []));

  const day = toLocalDay(date);
  /** From Monday on: plans begin on working days. */
  const weekDays = Object.values(t('nestra.rules.schedulePlanAccount.daysOfWeek', { returnObjects: true }));
  const title =
    frequency === FrequencyType.WEEK
      ? t('nestra.rules.schedulePlanAccount.nestraWeek', { dayOfWeek: weekDays[day.day() - 1] })
      : t('nestra.rules.schedulePlanAccount.nestraMonth', { dayOfMonth: day.date() });
  return (
    <RuleAmountStep
      headerTitle={t('nestra.rules.schedulePlanFrequency.header')}
      title={title}
      initialAmount={amount}
      onContinue={() => NestraFirebaseActionEventsCreators.timelineCreateRulesSchedulePlanAmount.continueSetAmount()}
      goOn={(chosen) => navigate(NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_RESUME, { amount: chosen, frequency, date })}
    />
  );
};
