import type { Confirmation } from '@vantor/business-kit/credentials';
import { useTranslation } from 'react-i18next';
import { ConfirmationScreenRules } from '#confirmation/ConfirmationScreenRules.tsx';
import { toProof } from '#confirmation/toProof.ts';
import { usePreparation } from '#confirmation/usePreparation.ts';
import { TransactionType } from '#enums/TransactionType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { useLeadsToRules } from '#rules/useLeadsToRules.ts';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRequests } from '#service/requests.ts';
import { toShownRule } from './toShownRule.ts';
import { useChangeRule } from './useChangeRule.ts';

const initChange = async (ofRule: NestraRequests['InitChangeRecurringScheduleTransfer']) => {
  const { success } = await NestraService.initChangeRecurringSchedule(ofRule);
  if (!success) throw new Error('The rule can’t be changed');
  return {};
};

/** Has the customer confirm a rule's new amount. */
export const EditRulesConfirmationPage = () => {
  const { t } = useTranslation();
  const { rule, amount } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_EDIT_RULES_CONFIRMATION>().params;
  const { ofRule, changeRule } = useChangeRule(rule);
  const preparation = usePreparation(() => initChange(ofRule), undefined);
  const { navigate, resetToVault } = useNestraNavigation();
  const leadsToRules = useLeadsToRules();
  const leave = () => (leadsToRules ? navigate(NestraPaths.NESTRA_RULES_ADD_RULES, undefined) : resetToVault());

  const change = (confirmation: Confirmation) => {
    const send = () => NestraService.changeRecurringScheduleTransferOperation({ ...ofRule, amount, ...toProof(confirmation) });
    return changeRule(() => preparation.carryOut('rules', send), leave);
  };
  return (
    <ConfirmationScreenRules
      {...toShownRule(rule)}
      transactionType={TransactionType.EditScheduleTransfer}
      headerTitle={t('nestra.rules.edit.header')}
      amount={amount}
      simulation={preparation}
      showPlaceholderButton={!preparation.simulationInfo}
      handleValidateAndDoTransfer={change}
    />
  );
};
