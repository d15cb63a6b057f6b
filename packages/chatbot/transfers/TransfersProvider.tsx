import { identity, noop } from 'es-toolkit';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { useStore } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectAltMessage } from '#state/selectors.ts';
import type { ParsedContact, TransferReceiver } from './receivers.ts';

interface TransferValues {
  /** The choice that was open already when the chat opened. */
  resumedId?: string;
  /** Nothing when it can't be read. */
  amount: number | undefined;
  targetReceiver?: TransferReceiver;
  /** Those that the assistant was told of. */
  cachedContacts: readonly ParsedContact[];
}

/** The transfer that is being prepared. It is always read as it stands: to change it draws nothing. */
export interface TransferRecord extends Readonly<TransferValues> {
  updateAmount: (amount: number | undefined) => number | undefined;
  updateTargetReceiver: (receiver: TransferReceiver) => TransferReceiver;
  updateCachedContacts: (contacts: readonly ParsedContact[]) => readonly ParsedContact[];
  resetTargetReceiver: () => void;
  clearAllCachedValues: () => void;
}

const EMPTY: TransferValues = { amount: 0, targetReceiver: undefined, cachedContacts: [] };

const createTransferRecord = (resumedId?: string): TransferRecord => {
  const record = {
    ...EMPTY,
    resumedId,
    updateAmount: (amount: number | undefined) => (record.amount = amount),
    updateTargetReceiver: (receiver: TransferReceiver) => (record.targetReceiver = receiver),
    updateCachedContacts: (contacts: readonly ParsedContact[]) => (record.cachedContacts = contacts),
    resetTargetReceiver: () => void (record.targetReceiver = undefined),
    clearAllCachedValues: () => void Object.assign(record, EMPTY),
  };
  return record;
};

const TransfersContext = createContext<TransferRecord>({
  ...EMPTY,
  updateAmount: identity,
  updateTargetReceiver: identity,
  updateCachedContacts: identity,
  resetTargetReceiver: noop,
  clearAllCachedValues: noop,
});

export const useTransfersContext = () => useContext(TransfersContext);

/** Keeps what one part of a transfer needs of another, as long as it is mounted. */
export const TransfersProvider = ({ children }: { children: ReactNode }) => {
  const store = useStore<ChatbotRootState>();
  const [record] = useState(() => createTransferRecord(selectAltMessage(store.getState())?.messageId));
  return <TransfersContext value={record}>{children}</TransfersContext>;
};
