import type { Words } from '../../words.ts';
import type { EventType } from '../contracts.ts';

/** What the list of events calls each; "{other}" is the vault or account on the other side. */
export const eventTexts: Readonly<Partial<Record<EventType, Words>>> = {
  MoneyBoxCreated: { pt: 'Mealheiro criado', en: 'Money box created' },
  VaultCreated: { pt: 'Objetivo criado', en: 'Goal created' },
  VaultEdited: { pt: 'Objetivo alterado', en: 'Goal changed' },
  VaultDeleted: { pt: 'Objetivo "{other}" fechado', en: 'Goal "{other}" closed' },
  GoalCompleted: { pt: 'Objetivo atingido', en: 'Goal reached' },
  EmergencyFundConfigurated: { pt: 'Reserva definida', en: 'Emergency fund set up' },
  EmergencyFundEdited: { pt: 'Reserva alterada', en: 'Emergency fund changed' },
  ScheduleTransferCreated: { pt: 'Plano programado criado', en: 'Scheduled plan created' },
  ScheduleTransferEdited: { pt: 'Plano programado alterado', en: 'Scheduled plan changed' },
  ScheduleTransferDeleted: { pt: 'Plano programado eliminado', en: 'Scheduled plan deleted' },
  ScheduleTransferReceived: { pt: 'Plano programado', en: 'Scheduled plan' },
  SalaryDayCreated: { pt: 'Parte do ordenado criada', en: 'Part of salary created' },
  SalaryDayEdited: { pt: 'Parte do ordenado alterada', en: 'Part of salary changed' },
  SalaryDayDeleted: { pt: 'Parte do ordenado eliminada', en: 'Part of salary deleted' },
  SalaryDayReceived: { pt: 'Parte do ordenado', en: 'Part of salary' },
  CreditExternalTransfer: { pt: 'Dinheiro adicionado', en: 'Money added' },
  DebitExternalTransfer: { pt: 'Dinheiro retirado', en: 'Money withdrawn' },
  CreditBalanceConciliation: { pt: 'Acerto de saldo', en: 'Balance correction' },
  DebitBalanceConciliation: { pt: 'Acerto de saldo', en: 'Balance correction' },
  CreditInternalTransfer: { pt: 'De {other}', en: 'From {other}' },
  DebitInternalTransfer: { pt: 'Para {other}', en: 'To {other}' },
};
