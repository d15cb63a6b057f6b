/*
 * Lays the accounts out as rows of one message card and hands each row the same pressable flag and
 * drawer callbacks.
 */
import type { AccountBalance } from '#messages/index.ts';
import { MessageCard } from '../MessageCard.tsx';
import { AccountListItem } from './AccountListItem.tsx';

export interface BalanceExplainers {
  onToggleAccountingDrawer: () => void;
  onToggleAuthorizedDrawer: () => void;
}

interface SeeBalanceAccountListProps extends BalanceExplainers {
  accounts: readonly AccountBalance[];
  pressable: boolean;
}

/**
 * Ids serve as keys and so must be unique in the list. Props other than accounts go on to the rows
 * unchanged.
 */
export const SeeBalanceAccountList = ({ accounts, ...item }: SeeBalanceAccountListProps) => (
  <MessageCard>
    {accounts.map((account, index) => (
      <AccountListItem key={account.id} {...item} account={account} isLast={index === accounts.length - 1} />
    ))}
  </MessageCard>
);
