import type { PersonalDataValidationStatus } from '#enums/PersonalDataValidationStatus.ts';
import type { Faq, ServerAccount, ServerTopic, ServerVault, VaultCategory, VaultEvent, VaultEventsReply } from '#service/replies/index.ts';

export type {
  Faq,
  GoalInformation,
  RecurringScheduleTransfer,
  TransactionHistory,
  VaultCategory,
  VaultDisclaimer,
  VaultEvent,
} from '#service/replies/index.ts';

type Changed = 'balance' | 'accountImage' | 'haveNestra' | 'nesTraAccountId' | 'nesTraBalance';

/** A current account of the customer's. */
export interface NestraAccount extends Omit<ServerAccount, Changed> {
  isAccount: true;
  balance: number;
  /** It has vaults. */
  hasNestra: boolean;
  nestraAccountId?: string;
  /** All that its vaults hold. */
  nestraBalance?: number;
  image?: string;
  /** The picture that the host shows for it. */
  localImageBase64?: string;
  /** Known once it has been asked for. */
  personDataValidationStatus?: PersonalDataValidationStatus;
  vaults: Vault[];
  /** Some of its vaults couldn't be read. Absent until the others are there. */
  areVaultsMissing?: boolean;
}

export interface Vault extends Omit<ServerVault, 'category' | 'customName'> {
  isAccount: false;
  name: string;
  currency: string;
  /** The name of its category, empty while that isn't known. */
  category: string;
  categoryId: string;
  /** The file of the customer's own picture, else the address of the category's. */
  image: string;
  events: VaultEvents;
  /** The customer has seen that the goal is reached, which the service may not know yet. */
  isCelebrated?: boolean;
  /** It is read again: as a mere check, or after a change. Once that is late, the customer has gone on without it. */
  renewal?: 'check' | 'running' | 'late';
}

/** The account or the vault on one side of a movement of money. */
export type MoneySlot = NestraAccount | Vault;

/** By the day as the service writes it, in the order in which the days came. */
export interface EventGroup {
  ids: string[];
  data: Record<string, VaultEvent[]>;
}

/** How far the events have been read; 0 pages before the first. */
export type EventPaginationInfo = VaultEventsReply['pagination'];

export interface VaultEvents {
  eventGroup: EventGroup;
  paginationInf: EventPaginationInfo;
  /** These couldn't be read; what was read before is there. */
  failed?: 'newer' | 'older';
}

/** Categories by id, and their ids in the service's order. */
export interface CategoryTable {
  ids: string[];
  data: Record<string, VaultCategory>;
}

export interface Categories {
  /** The customer can choose them. */
  custom: CategoryTable;
  default: CategoryTable;
}

/** A picture of the customer's own, kept as a file. */
export interface VaultCustomImage {
  vaultId: number;
  /** The service's id of the picture. */
  imageId: string;
  imagePath: string;
}

export interface FaqTopic extends ServerTopic {
  faqs: Faq[];
}

export type SortedVaultDto = { order: number; vaultId: number }[];
