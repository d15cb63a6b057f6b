import { useTranslation } from 'react-i18next';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { NewRuleConfirmation } from '#rules/NewRuleConfirmation.tsx';

/** Has the customer confirm that money goes into the emergency fund again and again. */
export const EmergencyFundConfirmationRecurringTransferPage = () => {
  const { t } = useTranslation();
  const { goToDashboard, resetToVault } = useNestraNavigation();
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER>();
  return (
    <NewRuleConfirmation
      rule={params}
      headerTitle={t('nestra.emergencyFund.header')}
      leave={() => resetToVault()}
      quit={() => goToDashboard()}
    />
  );
};
