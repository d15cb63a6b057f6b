import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { NewRuleConfirmation } from '#rules/NewRuleConfirmation.tsx';
import { useRuleCreated } from '#rules/useRuleCreated.ts';

/** Sums up the scheduled plan, and creates it. */
export const SchedulePlanResumePage = () => {
  const { t } = useTranslation();
  const rule = useNestraRoute<typeof NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_RESUME>().params;
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRulesSchedulePlanConfirm(), []));
  return (
    <NewRuleConfirmation
      rule={rule}
      headerTitle={t('nestra.rules.schedulePlanFrequency.header')}
      onConfirm={() => NestraFirebaseActionEventsCreators.timelineCreateRulesSchedulePlanConfirm.confirmScheduledPlan()}
      leave={useRuleCreated()}
    />
  );
};
