import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FrequencyType } from '#enums/FrequencyType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { RuleAmountStep } from '#rules/steps/RuleAmountStep.tsx';

/** Asks how much of each salary moves into the vault. */
export const SalaryPlanAmountPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const { date } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_SALARY_PLAN_AMOUNT>().params;
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRulesPartSalaryAmount(), []));
  return (
    <RuleAmountStep
      headerTitle={t('nestra.rules.salaryPlanPayDay.header')}
      title={t('nestra.rules.salaryPlanAmount.title')}
      onContinue={() => NestraFirebaseActionEventsCreators.timelineCreateRulesPartSalaryAmount.continueValue()}
      goOn={(amount) => navigate(NestraPaths.NESTRA_RULES_SALARY_PLAN_RESUME, { amount, frequency: FrequencyType.SALARY, date })}
    />
  );
};
