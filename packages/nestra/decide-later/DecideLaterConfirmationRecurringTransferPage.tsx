import { useTranslation } from 'react-i18next';
import { DefaultCategories } from '#enums/DefaultCategories.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { NewRuleConfirmation } from '#rules/NewRuleConfirmation.tsx';

/** Has the customer confirm money that is put aside again and again; the rule creates its goal. */
export const DecideLaterConfirmationRecurringTransferPage = () => {
  const { t } = useTranslation();
  const { navigate, goToDashboard } = useNestraNavigation();
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER>();
  const { name, ...rule } = params;
  /** A goal that the service hasn't named is among the others. */
  const leave = (vaultId?: number) =>
    vaultId === undefined ? goToDashboard() : navigate(NestraPaths.NESTRA_DECIDE_LATER_CONCLUSION, params);
  return (
    <NewRuleConfirmation
      rule={rule}
      headerTitle={t('nestra.newGoal.decideLater.formTitle')}
      newVaultInformation={{ description: name, category: DefaultCategories.DecideLater }}
      leave={leave}
      quit={() => goToDashboard()}
    />
  );
};
