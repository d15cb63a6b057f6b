import { useSelector } from 'react-redux';
import { selectAccountDataById } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';
import { AccountItem } from '../item/AccountItem.tsx';

interface AccountsListItemProps {
  accountId: string;
  isOpenBanking: boolean;
  showOicDetail: boolean;
}

/** An account that the customer has analysed or not. */
export const AccountsListItem = ({ accountId, isOpenBanking, showOicDetail }: AccountsListItemProps) => {
  const isMainAccount = useSelector((state: DmmRootState) => selectAccountDataById(state, { accountId })?.isMain);
  const isSelected = useAccountsEditingContext(({ isAccountSelected }) => isAccountSelected?.(accountId) ?? false);
  const isLastSelected = useAccountsEditingContext(({ lastAccountSelectedId }) => lastAccountSelectedId === accountId);
  const addAccount = useAccountsEditingContext((value) => value.addAccount);
  const removeAccount = useAccountsEditingContext((value) => value.removeAccount);
  return (
    <AccountItem
      accountId={accountId}
      isMainAccount={isMainAccount}
      selected={isSelected}
      isLastSelected={isLastSelected}
      isOpenBankingAccount={isOpenBanking}
      showOicDetail={showOicDetail}
      onPressAccounts={(id) => (isSelected ? removeAccount?.(id) : addAccount?.(id))}
    />
  );
};
