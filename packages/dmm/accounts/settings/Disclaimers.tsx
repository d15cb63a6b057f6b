import { Box } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DisclaimerBase } from '#components/disclaimer/DisclaimerBase.tsx';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { getOpenBankingAccountsStatus } from '#state/accounts/selectors.ts';
import { DisclaimerAccountsNotSelected } from '../editing/DisclaimerAccountsNotSelected.tsx';

/** Tells that accounts at other banks are missing. */
const DisclaimerOicError = () => {
  const { t } = useTranslation();
  const status = useSelector(getOpenBankingAccountsStatus);
  if (status === OpenBankingAccountsStatus.Error) return <DisclaimerBase text={t('DMM.settingsAccounts.oicDisclaimerError')} />;
  if (status !== OpenBankingAccountsStatus.PartialError) return null;
  return <DisclaimerBase text={t('DMM.settingsAccounts.oicDisclaimerPartialError')} />;
};

/** What is wrong with the accounts or their choice. */
export const Disclaimers = () => (
  <Box styles={{ flexDirection: 'column', gap: 20 }} sx={{ mt: 's7', mh: 's7' }}>
    <DisclaimerAccountsNotSelected />
    <DisclaimerOicError />
  </Box>
);
