import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { NewRuleConfirmation } from '#rules/NewRuleConfirmation.tsx';
import { useRuleCreated } from '#rules/useRuleCreated.ts';

/** Sums up what happens to each salary, and creates the rule. */
export const SalaryPlanResumePage = () => {
  const { t } = useTranslation();
  const rule = useNestraRoute<typeof NestraPaths.NESTRA_RULES_SALARY_PLAN_RESUME>().params;
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRulesPartSalaryConfirm(), []));
  return (
    <NewRuleConfirmation
      rule={rule}
      headerTitle={t('nestra.rules.salaryPlanPayDay.header')}
      onConfirm={() => NestraFirebaseActionEventsCreators.timelineCreateRulesPartSalaryConfirm.confirm()}
      leave={useRuleCreated()}
    />
  );
};
