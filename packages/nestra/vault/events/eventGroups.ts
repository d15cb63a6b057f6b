import type { EventType } from '#enums/EventType.ts';

const group = (...types: EventType[]): ReadonlySet<EventType> => new Set(types);

// What happened to the vault itself or to its rules.
export const editIconEvents = group('VaultEdited', 'EmergencyFundEdited', 'ScheduleTransferEdited', 'SalaryDayEdited');
export const ruleIconEvents = group(
  'ScheduleTransferCreated',
  'SalaryDayCreated',
  'ScheduleTransferDeleted',
  'SalaryDayDeleted',
  'ScheduleTransferReceived',
  'SalaryDayReceived',
);

// Movements of money.
export const scheduledTransfers = group('ScheduleTransferReceived', 'SalaryDayReceived');
export const transfersWithAccounts = group('DebitExternalTransfer', 'CreditExternalTransfer');
export const conciliationTransfers = group('CreditBalanceConciliation', 'DebitBalanceConciliation');
export const transfersBetweenVaults = group(
  'DebitInternalTransfer',
  'CreditInternalTransfer',
  'DebitInternalTransferBalanceConciliation',
  'CreditInternalTransferBalanceConciliation',
);

/** Whether there is more to tell of it. */
export const isMovement = (type: EventType): boolean =>
  [scheduledTransfers, transfersWithAccounts, conciliationTransfers, transfersBetweenVaults].some((movements) => movements.has(type));

/** What the second brand counts as credits of the account. */
export const creditTransferSprigo = group('CreditBalanceConciliation', 'DebitBalanceConciliation', 'CreditExternalTransfer');
