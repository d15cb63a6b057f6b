import type { Day } from '../days.ts';
import type { ActivityType, EventType, PersonalDataValidationStatus, TransactionType, TransferOperation, VaultType } from './contracts.ts';

// Money is in cents, so that sums are exact.

/** Money that came or went, as the vault sees it. */
export interface Movement {
  cents: number;
  isCredit: boolean;
  /** What the vault held afterwards. */
  balance: number;
  isWithAccount: boolean;
  /** By the customer. */
  isSeen: boolean;
}

export interface VaultEvent {
  id: string;
  /** In milliseconds; no two events of a vault have the same. */
  at: number;
  type: EventType;
  /** The name of the vault or account on the other side. */
  other?: string;
  movement?: Movement;
}

/** Moves money from the account into the vault by itself. A vault has at most one of each type. */
export interface Rule {
  type: 'Custom' | 'Salary';
  periodicity: 'Weekly' | 'Monthly';
  cents: number;
  firstDay: Day;
}

export interface Vault {
  id: number;
  type: VaultType;
  name: string;
  categoryId: string;
  cents: number;
  target?: number;
  targetDay?: Day;
  /** An emergency fund's target is the expenses of so many months. */
  multiplier?: number;
  expenses?: number;
  imageId?: string;
  rules: Rule[];
  /** The oldest first. */
  events: VaultEvent[];
  /** Once the target was reached: the dashboard tells it, and the goal's page celebrates it, both one time. */
  completion?: { isTold: boolean; celebration: 'due' | 'announced' | 'over' };
  /** What the customer has done with the vault's tips. */
  activities: Set<ActivityType>;
}

export interface Account {
  id: number;
  name: string;
  number: string;
  cents: number;
  /** What the customer spends in a month. */
  expenses: number;
  /** What the bank takes from the account for each transfer to or from a vault. */
  commission?: number;
  validation: PersonalDataValidationStatus;
  hasAcceptedTerms: boolean;
  isSubscribed: boolean;
  vaults: Vault[];
}

/** What the customer is about to do with money; it is done once. */
export interface Process {
  operation: TransferOperation | 'ChangeRule';
  account: Account;
  /** None for a vault that the money will create. */
  vault?: Vault;
  simulated?: {
    cents: number;
    /** The other side. */
    other: Account | Vault;
    newVault?: { description: string; category: string };
    /** Unless the money moves only once. */
    rule?: Rule;
  };
}

/** What the customer was asked to authenticate for, and how. */
export interface Challenge {
  credentialType: string;
  transaction: TransactionType;
  cents?: number;
  /** What was begun by then. */
  process?: Process;
}

export interface Customer {
  alias: string;
  isSecondBrand: boolean;
  accounts: Account[];
  blockingReasons: string[];
  /** How many goals a customer of the second brand can have, in all accounts. */
  mostGoals: number;
  lastVaultId: number;
  /** The last day whose rules were carried out. */
  settledUntil: Day;
  /** Own pictures as base64 text, by id. */
  pictures: Map<string, string>;
  /** The picture that was sent last for each vault; 0 stands for a vault that is being created. */
  sentPictures: Map<number, string>;
  hasSeenWalkthrough: boolean;
  process?: Process;
  /** It serves once. */
  challenge?: Challenge;
}
