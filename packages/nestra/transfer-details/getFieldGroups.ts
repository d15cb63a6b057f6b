import type { VaultEvent } from '#records/types.ts';
import { conciliationTransfers, scheduledTransfers, transfersBetweenVaults, transfersWithAccounts } from '#vault/events/eventGroups.ts';
import type { TransferInformation } from './useTransferInformation.ts';

type Field = keyof TransferInformation;

const DATES: Field[] = ['movementDate', 'releaseDate', 'valueDate'];

/** What there is to tell of a movement: its sides, then its dates. */
export const getFieldGroups = ({ eventType, transactionHistory }: VaultEvent, tellsRuleWithoutMovement: boolean): Field[][] => {
  const isOfRule = scheduledTransfers.has(eventType);
  if (isOfRule || transfersWithAccounts.has(eventType)) {
    const isKnown = transactionHistory?.id || (isOfRule && tellsRuleWithoutMovement);
    return isKnown ? [['origin', 'destination'], DATES] : [];
  }
  if (conciliationTransfers.has(eventType)) return [['origin'], ['movementDate']];
  return transfersBetweenVaults.has(eventType) ? [['origin', 'destination'], ['movementDate']] : [];
};
