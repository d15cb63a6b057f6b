import type { AccountBalance } from '@component-factory/components';
import { selectPrivacyMode } from '@vantor/core/state';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { DmmAccount } from '#state/accounts/types.ts';

/** What an account's row shows of its balance; nothing when the bank tells none. */
export const useBalance = (
  { balance, currency }: Pick<DmmAccount, 'balance' | 'currency'>,
  textBlockProps?: AccountBalance['textBlockProps'],
): AccountBalance | undefined => {
  const { t } = useTranslation();
  const privacy = useSelector(selectPrivacyMode);
  if (balance === undefined) return undefined;
  return { amount: balance, currency: currency || 'EUR', privacy, textModePrivacy: t('DMM.accounts.balance'), textBlockProps };
};
