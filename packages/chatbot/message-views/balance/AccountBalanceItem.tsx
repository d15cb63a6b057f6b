import type { ImageSource } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { type AccountBalance, readAmount } from '#messages/index.ts';
import { AccountTitle } from './AccountTitle.tsx';
import { ExpandableAccountItem } from './ExpandableAccountItem.tsx';
import type { BalanceExplainers } from './SeeBalanceAccountList.tsx';
import { useTransactionsLink } from './useTransactionsLink.ts';

interface AccountBalanceItemProps extends BalanceExplainers {
  account: AccountBalance;
  image: ImageSource;
  amountToShow: number;
  isLast: boolean;
}

/** An account that opens to all of its balances. */
export const AccountBalanceItem = ({
  account,
  image,
  amountToShow,
  isLast,
  onToggleAccountingDrawer,
  onToggleAuthorizedDrawer,
}: AccountBalanceItemProps) => {
  const { t } = useTranslation();
  const { name, accountNumber, accountType, selectAssetId, currency, isMainAccount } = account;
  const link = useTransactionsLink({ name, accountNumber, assetType: accountType, selectAssetId: selectAssetId?.toString() });
  const rows = [
    {
      title: t('chatbot.viewBalance.Account.accountingBalance'),
      balance: readAmount(account.accountingBalanceDecimal, account.accountingBalance) ?? 0,
      onInfoPress: onToggleAccountingDrawer,
    },
    {
      title: t('chatbot.viewBalance.Account.authorizedBalance'),
      balance: readAmount(account.authorizedBalanceDecimal, account.authorizedBalance) ?? 0,
      onInfoPress: onToggleAuthorizedDrawer,
    },
  ];
  return (
    <ExpandableAccountItem
      header={{ image, title: <AccountTitle name={name} accountNumber={accountNumber} />, balance: amountToShow }}
      body={{ items: rows, link }}
      currency={currency}
      mainAccount={isMainAccount}
      divider={!isLast && { inside: true }}
    />
  );
};
