import type { Confirmation } from '@vantor/business-kit/credentials';
import type { FrequencyType } from '#enums/FrequencyType.ts';
import type { TransactionType } from '#enums/TransactionType.ts';
import type { MoneySlot } from '#records/types.ts';
import type { TransferSimulationInformation } from '#service/replies/index.ts';
import type { NestraRequests } from '#service/requests.ts';

/** Money that moves once, as `ConfirmationScreenOperations` shows and sends it. */
export interface TransferConfirmation {
  /** Says what the money is for, unless it's simply added or withdrawn. */
  headerTitle?: string;
  /** Into the vault; otherwise out of it. */
  isAdd: boolean;
  source: MoneySlot;
  destination: MoneySlot;
  transferSimulationInformation: TransferSimulationInformation;
  /** The vault is read again before the page changes. */
  shouldUpdateVault?: boolean;
  /** In place of the way to the vault's page. */
  handleOnPressClose?: () => void;
  /** The goal that the money creates. */
  newVaultProps?: { name: string; category: string };
}

/** What a rule will do: the same record is simulated, shown and created. A rule without a vault creates it. */
export type RuleTerms = Omit<NestraRequests['ScheduleTransferSimulation'], 'metadata'> & { vaultId?: number };

/** What the service reckons before a confirmation. The rest of what the customer is shown is what was asked. */
export interface SimulationInfo {
  commissions?: number;
}

/** How far the service has got ready for a rule. */
export interface RuleSimulation {
  /** Absent until the service has answered. */
  simulationInfo?: SimulationInfo;
  hasFailed: boolean;
  retry: () => void;
  /** Before a code is asked for. */
  getReady: () => Promise<void>;
}

/** A rule that is made, changed or deleted, as `ConfirmationScreenRules` shows it. */
export interface RuleConfirmation {
  transactionType: TransactionType;
  headerTitle: string;
  /** The first transfer's day. */
  date: string;
  frequency: FrequencyType;
  amount: number;
  /** Of a new rule. */
  simulation?: RuleSimulation;
  /** Holds the authentication back. */
  showPlaceholderButton?: boolean;
  /** Sends what the customer has authorised; `undefined` when nobody knows whether it was done. A refusal is thrown. */
  handleValidateAndDoTransfer: (confirmation: Confirmation) => Promise<boolean | undefined>;
  /** With it the header shows a cross. */
  handleClose?: () => void;
  /** The name of the goal that the rule creates. */
  decideLaterName?: string;
}
