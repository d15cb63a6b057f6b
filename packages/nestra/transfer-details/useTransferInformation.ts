import { pretifyDatePickerDate } from '@vantor/core/utilities';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { TransactionOperation } from '#enums/TransactionOperation.ts';
import type { VaultEvent } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedAccount, selectSelectedVault } from '#state/selectors.ts';
import { transfersBetweenVaults, transfersWithAccounts } from '#vault/events/eventGroups.ts';

const isCredit = ({ transactionHistory }: VaultEvent): boolean => transactionHistory?.operation === TransactionOperation.Credit;

const getInformation = (item: VaultEvent, state: NestraRootState) => {
  const { eventType, parameters, date, transactionHistory: movement } = item;
  const vault = selectSelectedVault(state)?.name ?? '';
  const [told] = parameters;
  // The customer can move money from and to each of their accounts.
  const isAccount = transfersWithAccounts.has(eventType) && state.appState.nestra.accounts?.some(({ name }) => name === told);
  const other = (isAccount || transfersBetweenVaults.has(eventType) ? told : selectSelectedAccount(state)?.name) ?? '';
  const [origin, destination] = isCredit(item) ? [other, vault] : [vault, other];
  return {
    origin,
    destination,
    movementDate: pretifyDatePickerDate(date),
    releaseDate: pretifyDatePickerDate(movement?.releaseDate),
    valueDate: pretifyDatePickerDate(movement?.valueDate),
  };
};
export type TransferInformation = ReturnType<typeof getInformation>;

/** From where to where money moved, and when, in the names of the time when the page was opened. */
export const useTransferInformation = (item: VaultEvent): TransferInformation => {
  const store = useStore<NestraRootState>();
  return useState(() => getInformation(item, store.getState()))[0];
};
