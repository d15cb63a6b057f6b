import { useTranslation } from 'react-i18next';
import { DisclaimerBase } from '#components/disclaimer/DisclaimerBase.tsx';
import { useAccountsEditingContext } from './AccountsEditingContext.tsx';

/** Asks for an account while none is chosen. Without a selection around it, whoever draws it knows that. */
export const DisclaimerAccountsNotSelected = ({ disclaimerText }: { disclaimerText?: string }) => {
  const { t } = useTranslation();
  const hasSelected = useAccountsEditingContext(({ localSelectedAccountsIds = [] }) => localSelectedAccountsIds.length > 0);
  return hasSelected ? null : <DisclaimerBase text={disclaimerText || t('DMM.setupAccounts.acountNotSelected')} />;
};
