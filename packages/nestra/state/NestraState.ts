import type { CustomVaultsPlanType } from '#enums/CustomVaultsPlanType.ts';
import type { Categories, FaqTopic, NestraAccount, Vault, VaultCustomImage, VaultDisclaimer } from '#records/types.ts';
import type { NestraInitOperation } from '#service/replies/index.ts';

/** The vault that the host wants opened. */
export interface NestraInitialContext {
  accountNumber: string;
  vaultId: number;
}

export interface InitialInformation {
  anyAccountSubscribed: boolean;
  blockingReasons: string[];
}

/** The pictures that customers give their vaults. */
export interface CustomImages {
  /** By account. */
  vaultCustomImagesById?: { id: number; vaultCustomImages: VaultCustomImage[] }[];
  /** Chosen in a form, and not saved yet. */
  currentEditVaultCustomImage?: { imageId?: string; imagePath?: string };
}

export interface CustomVaultsPlanInfo {
  currentPlan: CustomVaultsPlanType;
  /** It allows no further vault. */
  needToUpdate: boolean;
}

export interface NestraState extends Pick<NestraInitOperation, 'bankHolidays' | 'customerInformation' | 'journeyConfiguration'> {
  initialContext?: NestraInitialContext;
  /** Counts how often what is shown has grown old: the page in front reads it again then. */
  renewals: number;
  /** The accounts' balances are read after the vaults, by the page in front. */
  areBalancesOld?: boolean;
  /** A change without an answer may still be made. */
  isUnsure?: boolean;
  initialInformation?: InitialInformation;
  accounts: NestraAccount[];
  accountSelectedId?: number;
  /** Chosen in the selected one's place; it follows once its vaults are there. */
  awaitedAccountId?: number;
  /** 0 while a vault is being created. */
  selectedVaultId?: number;
  /** What the latest dashboard said, of whichever account: only tells that one has been read. An account's own is its `nestraBalance`. */
  balance?: number;
  unseenCompletedGoalsVaultIds?: number[];
  customVaultsPlanInfo?: CustomVaultsPlanInfo;
  categories?: Categories;
  /** Of the vault being created. */
  categoryIdSelected: string;
  customImages?: CustomImages;
  /** Who can give or take the money that is being moved. */
  operation: { accounts: NestraAccount[]; vaults: Vault[] };
  disclaimers?: VaultDisclaimer[];
  faqs?: FaqTopic[];
  /** The latest reading of an account's vaults has failed. */
  hasDashboardFailure?: boolean;
  /** The latest reading of a holder's personal data has failed. */
  hasValidationFailure?: boolean;
  /** The latest reading of the questions has failed. */
  hasFaqsFailure?: boolean;
  /** Of the selected account. */
  averageMonthlyExpensesValue?: number;
  /** The latest reading of these expenses has failed. */
  hasExpensesFailure?: boolean;
}

export const nestraInitialState: NestraState = {
  renewals: 0,
  accounts: [],
  categoryIdSelected: '',
  operation: { accounts: [], vaults: [] },
};
