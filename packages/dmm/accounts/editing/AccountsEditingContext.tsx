import { useHandler } from '@component-factory/base';
import { createContext, useContextSelector } from '@vantor/core/screen-kit';
import { difference, union, xor } from 'es-toolkit';
import { type ReactNode, useMemo, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { DMMService } from '#service/DMMService.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import {
  getAccounts,
  getOpenBankingAccountIds,
  getOpenBankingAccountsStatus,
  selectSelectedAccounts,
  selectSelectedOpenBankingAccounts,
} from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { withAccount, withoutAccount } from './selection.ts';

interface AccountsEditingContextValue {
  addAccount: (accountId: string) => void;
  removeAccount: (accountId: string) => void;
  /** The accounts to analyse, of all banks. */
  localSelectedAccountsIds: string[];
  /** Empty until one is added. */
  lastAccountSelectedId: string;
  areAnyCreditCardsSelected: boolean;
  areAnyPrePaidCardsSelected: boolean;
  isAccountSelected: (accountId: string) => boolean;
  /** The selection isn't the one in force. */
  wereAccountsEdited: boolean;
  /** Sends the selection, for the whole history or from the current cycle on. */
  submitChanges: (isPreviousCycle: boolean) => Promise<CommandReply>;
}

const Context = createContext<Partial<AccountsEditingContextValue>>({});

/** What a part of the selection's page needs; outside of one all is absent. */
export const useAccountsEditingContext = <Part,>(selector: (value: Partial<AccountsEditingContextValue>) => Part): Part =>
  useContextSelector(Context, selector);

const selectOwnAccounts = (state: DmmRootState) => getAccounts(state).normalizedAccounts.data;

interface Changes {
  added: string[];
  removed: string[];
}

const applyTo = (inForce: string[], { added, removed }: Changes) => union(difference(inForce, removed), added);
const changesBetween = (inForce: string[], ids: string[]): Changes => ({
  added: difference(ids, inForce),
  removed: difference(inForce, ids),
});

/** The selection in force, which a renewed consent can add to, with the customer's changes. */
const useSelection = (initialIds?: string[]) => {
  const ownIds = useSelector(selectSelectedAccounts);
  const otherIds = useSelector(selectSelectedOpenBankingAccounts);
  const inForce = useMemo(() => [...ownIds, ...otherIds], [ownIds, otherIds]);
  const [changes, setChanges] = useState(() => changesBetween(inForce, initialIds ?? inForce));
  const selectedIds = useMemo(() => applyTo(inForce, changes), [inForce, changes]);
  const change = (update: (selectedIds: string[]) => string[]) =>
    setChanges((current) => changesBetween(inForce, update(applyTo(inForce, current))));
  return { selectedIds, change, isChanged: xor(selectedIds, inForce).length > 0 };
};

interface AccountsEditingContextProviderProps {
  /** Ticked when the page opens, in place of the accounts in force. */
  initialIds?: string[];
  children: ReactNode;
}

/** Holds which accounts a page has ticked, until they are sent. */
export const AccountsEditingContextProvider = ({ initialIds, children }: AccountsEditingContextProviderProps) => {
  const store = useStore<DmmRootState>();
  const accounts = useSelector(selectOwnAccounts);
  const { selectedIds, change, isChanged } = useSelection(initialIds);
  const [lastAccountSelectedId, setLastAccountSelectedId] = useState('');

  const addAccount = useHandler((accountId: string) => {
    if (selectedIds.includes(accountId)) return;
    change((ids) => withAccount(ids, accountId, accounts));
    setLastAccountSelectedId(accountId);
  });
  const removeAccount = useHandler((accountId: string) => change((ids) => withoutAccount(ids, accountId, accounts)));
  const submitChanges = useHandler((isPreviousCycle: boolean) => {
    const state = store.getState();
    return DMMService.setAccounts({
      accounts: selectedIds,
      isPreviousCycle,
      openBankingAccountsStatus: getOpenBankingAccountsStatus(state),
      validOpenBankingAccountsIdsReceived: getOpenBankingAccountIds(state),
    });
  });
  const value = useMemo(() => {
    const hasKind = (kind: DmmAccountType) => selectedIds.some((id) => accounts[id]?.dmmAccountType === kind);
    return {
      addAccount,
      removeAccount,
      submitChanges,
      localSelectedAccountsIds: selectedIds,
      lastAccountSelectedId,
      areAnyCreditCardsSelected: hasKind(DmmAccountType.CreditCard),
      areAnyPrePaidCardsSelected: hasKind(DmmAccountType.PrePaidCard),
      isAccountSelected: (accountId: string) => selectedIds.includes(accountId),
      wereAccountsEdited: isChanged,
    };
  }, [addAccount, removeAccount, submitChanges, selectedIds, lastAccountSelectedId, accounts, isChanged]);
  return <Context.Provider value={value}>{children}</Context.Provider>;
};
