import type { Confirmation } from '@vantor/business-kit/credentials';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ConfirmationScreenRules } from '#confirmation/ConfirmationScreenRules.tsx';
import { toProof } from '#confirmation/toProof.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { TransactionType } from '#enums/TransactionType.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { NestraService } from '#service/NestraService.ts';
import { toShownRule } from './toShownRule.ts';
import { useChangeRule } from './useChangeRule.ts';

/** Has the customer confirm that a rule ends. */
export const DeleteRulesPage = () => {
  const { t } = useTranslation();
  const { rule } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_DELETE_RULES>().params;
  const { ofRule, changeRule } = useChangeRule(rule);
  const page = rule.ruleType === RecurringScheduleRuleType.Salary ? 'deleteRulePartSalary' : 'deleteRuleSchedulePlan';
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators[page](), [page]));

  const cancel = (confirmation: Confirmation) => {
    NestraFirebaseActionEventsCreators[page].confirm();
    return changeRule(() => NestraService.cancelRecurringScheduleTransferOperation({ ...ofRule, ...toProof(confirmation) }));
  };
  return (
    <ConfirmationScreenRules
      {...toShownRule(rule)}
      transactionType={TransactionType.CancelScheduleTransfer}
      headerTitle={t('nestra.rules.delete.header')}
      handleValidateAndDoTransfer={cancel}
    />
  );
};
