import type { VaultEvent } from '#records/types.ts';
import { conciliationTransfers, scheduledTransfers, transfersBetweenVaults, transfersWithAccounts } from '#vault/events/eventGroups.ts';
import type { TransferInformation } from './useTransferInformation.ts';

type Field = keyof TransferInformation;

const DATES: Field[] = ['movementDate', 'releaseDate', 'valueDate'];

/** What there is to tell of a movement: its sides, then its dates. */
export const getFieldGroups = ({ eventType, transactionHistory }: VaultEvent): Field[][] => {
  if (scheduledTransfers.has(eventType) || (transfersWithAccounts.has(eventType) && transactionHistory?.id))
    return [['origin', 'destination'], DATES];
  if (conciliationTransfers.has(eventType)) return [['origin'], ['movementDate']];
  return transfersBetweenVaults.has(eventType) ? [['origin', 'destination'], ['movementDate']] : [];
};
