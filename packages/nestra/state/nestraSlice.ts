import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { unchanged } from '@vantor/core/state';
import { pick, round } from 'es-toolkit';
import type { DisclaimerType } from '#enums/DisclaimerType.ts';
import { VaultType } from '#enums/VaultType.ts';
import { AccountFactory, type AccountPicture } from '#records/AccountFactory.ts';
import { createTopicsFaqs } from '#records/createTopicsFaqs.ts';
import { EventFactory } from '#records/EventFactory.ts';
import { PAGE_SIZE_EVENTS } from '#records/eventPages.ts';
import type { CategoryTable, SortedVaultDto, VaultCategory, VaultCustomImage, VaultEvents } from '#records/types.ts';
import { VaultFactory } from '#records/VaultFactory.ts';
import { updateSortOrder } from '#records/vaultOrder.ts';
import type * as Replies from '#service/replies/index.ts';
import { getAccountById } from './accounts.ts';
import { chooseAccount } from './chooseAccount.ts';
import { getCustomImagesAccount, updateCustomImagesAccount } from './customImages.ts';
import { getCustomVaultsPlanInfo } from './getCustomVaultsPlanInfo.ts';
import { type CustomImages, type NestraInitialContext, nestraInitialState, type NestraState } from './NestraState.ts';

interface OfAccount {
  accountId: number;
}
export interface OfVault extends OfAccount {
  vaultId: number;
}
interface VaultReading {
  /** Tells whoever waits that the first try has ended, however it did. */
  onTried?: () => void;
  /** Nothing is known to have changed: what is shown holds until the answer. */
  isMereCheck?: boolean;
}
export interface InitRequest {
  /** The account that the host wishes. */
  accountId?: number | string;
}

const findVault = ({ accounts }: NestraState, { accountId, vaultId }: OfVault) =>
  getAccountById(accounts, accountId)?.vaults.find(({ id }) => id === vaultId);

/** What was read for one account isn't shown for another. */
const selectAccount = (state: NestraState, accountId?: number) => {
  if (state.accountSelectedId !== accountId) {
    delete state.averageMonthlyExpensesValue;
    delete state.hasExpensesFailure;
  }
  state.accountSelectedId = accountId;
  delete state.awaitedAccountId;
};

/** What the service says of the accounts' money right now; an account of which it says nothing keeps what is known. */
const renewBalances = (state: NestraState, accounts: readonly Replies.ServerAccount[]) => {
  for (const { id, availableBalance, balance = availableBalance, nesTraBalance } of accounts) {
    for (const account of [...state.accounts, ...state.operation.accounts]) {
      if (account.id !== id) continue;
      if (balance !== undefined) Object.assign(account, { balance, availableBalance });
      // The selected one's comes with its vaults.
      if (nesTraBalance !== undefined && id !== state.accountSelectedId) account.nestraBalance = nesTraBalance;
    }
  }
};

const noteEventsFailure =
  (failed: VaultEvents['failed']) =>
  (state: NestraState, { payload }: PayloadAction<OfVault>) => {
    const vault = findVault(state, payload);
    if (vault) vault.events.failed = failed;
  };
const startEvents = (state: NestraState, { payload }: PayloadAction<OfVault>) => {
  const vault = findVault(state, payload);
  if (vault) delete vault.events.failed;
};

/** Puts these in place of the account's own pictures. */
const keepImages = (state: NestraState, accountId: number, images: VaultCustomImage[]) => {
  state.customImages = {
    ...state.customImages,
    vaultCustomImagesById: updateCustomImagesAccount(images, state.customImages, accountId),
  };
};

const keepImage = (state: NestraState, accountId: number, image: VaultCustomImage) => {
  const others = getCustomImagesAccount(accountId, state.customImages).filter(({ vaultId }) => vaultId !== image.vaultId);
  keepImages(state, accountId, [...others, image]);
};

const toTable = (categories: VaultCategory[]): CategoryTable => ({
  ids: categories.map(({ id }) => id),
  data: Object.fromEntries(categories.map((category) => [category.id, category])),
});

export const nestraSlice = createSlice({
  name: 'nestra',
  initialState: nestraInitialState,
  reducers: {
    // The start
    setInitialContext: (state, { payload }: PayloadAction<NestraInitialContext>) => {
      state.initialContext = payload;
    },
    cleanInitialContext: (state) => {
      delete state.initialContext;
    },
    /** An earlier visit may have left another vault selected, and balances of then. */
    getInitOperationRequest: (state, _action: PayloadAction<InitRequest>) => ({
      ...nestraInitialState,
      ...pick(state, ['initialContext', 'customImages']),
    }),
    getInitOperationSuccess: (
      state,
      { payload }: PayloadAction<InitRequest & { initOperation: Replies.NestraInitOperation; images?: AccountPicture[] }>,
    ) => {
      const { accountId, initOperation, images } = payload;
      const { accountsInformation, anyAccountSubscribed, blockingReasons } = initOperation;
      state.accounts = AccountFactory.createAccounts(accountsInformation, images);
      state.initialInformation = { anyAccountSubscribed, blockingReasons };
      state.bankHolidays = initOperation.bankHolidays;
      state.customerInformation = initOperation.customerInformation;
      state.journeyConfiguration = initOperation.journeyConfiguration;
      selectAccount(state, chooseAccount(state.accounts, { accountId, accountNumber: state.initialContext?.accountNumber })?.id);
      state.selectedVaultId = state.initialContext?.vaultId;
    },
    getInitOperationFailure: unchanged(),
    /** What is shown may be old: somebody else may have changed it, or a change be made by now that had no answer. */
    renewRequest: (state) => {
      state.renewals += 1;
      state.areBalancesOld = true;
    },

    // Accounts
    getValidateCustomerOperationRequest: (state, _action: PayloadAction<OfAccount>) => {
      delete state.hasValidationFailure;
    },
    getValidateCustomerOperationSuccess: (state, { payload }: PayloadAction<OfAccount & Replies.CustomerValidation>) => {
      const account = getAccountById(state.accounts, payload.accountId);
      if (account) account.personDataValidationStatus = payload.personDataValidationStatus;
      delete state.hasValidationFailure;
    },
    getValidateCustomerOperationFailure: (state) => {
      state.hasValidationFailure = true;
    },
    updateAccountIdSelected: (state, { payload }: PayloadAction<number>) => selectAccount(state, payload),
    updateSubscribedAccount: (state, { payload }: PayloadAction<number>) => {
      const account = getAccountById(state.accounts, payload);
      if (account) account.hasNestra = true;
    },
    getBalancesRequest: {
      reducer: (state) => {
        delete state.areBalancesOld;
      },
      /** Told whether the page that asks is still in front. */
      prepare: (isInFront: () => boolean) => ({ payload: undefined, meta: { isInFront } }),
    },
    getBalancesSuccess: (state, { payload }: PayloadAction<Replies.NestraInitOperation>) =>
      renewBalances(
        state,
        payload.accountsInformation.map(({ account }) => account),
      ),
    getBalancesFailure: (state) => {
      state.areBalancesOld = true;
    },
    getAverageMonthlyExpensesOperationRequest: (state, _action: PayloadAction<OfAccount>) => {
      delete state.hasExpensesFailure;
    },
    getAverageMonthlyExpensesOperationSuccess: (state, { payload }: PayloadAction<OfAccount & Replies.AverageMonthlyExpenses>) => {
      if (payload.accountId === state.accountSelectedId) state.averageMonthlyExpensesValue = payload.averageMonthlyExpensesValue;
    },
    getAverageMonthlyExpensesOperationFailure: (state) => {
      state.hasExpensesFailure = true;
    },

    // The dashboard
    getDashboardRequest: (state, { payload: { accountId } }: PayloadAction<OfAccount>) => {
      state.awaitedAccountId = accountId === state.accountSelectedId ? undefined : accountId;
      delete state.hasDashboardFailure;
    },
    /** With the customer's own pictures that are on the device already. */
    getDashboardSuccess: (
      state,
      { payload }: PayloadAction<OfAccount & { dashboard: Replies.NestraDashboard; vaultsWithImages: VaultCustomImage[] }>,
    ) => {
      const { accountId, dashboard, vaultsWithImages } = payload;
      const account = getAccountById(state.accounts, accountId);
      if (!account) return;
      selectAccount(state, accountId);
      keepImages(state, accountId, vaultsWithImages);
      account.vaults = VaultFactory.createVaults(state, accountId, dashboard.vaults);
      account.areVaultsMissing = dashboard.areVaultsMissing ?? false;
      // What the vaults have got, the accounts have given.
      if (!Object.is(dashboard.balance, account.nestraBalance)) state.areBalancesOld = true;
      account.nestraBalance = dashboard.balance;
      state.balance = dashboard.balance;
      state.unseenCompletedGoalsVaultIds = dashboard.unseenCompletedGoalsVaultIds;
      state.customVaultsPlanInfo = getCustomVaultsPlanInfo(dashboard);
    },
    getDashboardFailure: (state) => {
      state.hasDashboardFailure = true;
    },
    /** A change may have been made, or not: what the account's vaults hold is known once it is read again. */
    noteOutcomeUnknown: (state, { payload }: PayloadAction<OfAccount>) => {
      state.isUnsure = true;
      const account = getAccountById(state.accounts, payload.accountId);
      if (!account) return;
      delete account.nestraBalance;
      delete account.areVaultsMissing;
      for (const vault of account.vaults) vault.renewal = 'late';
    },
    /** It has been made by now, or never will be. */
    noteOutcomeSettled: (state) => {
      delete state.isUnsure;
    },
    /** A picture that the dashboard didn't wait for; the customer may have chosen another one since. */
    getVaultImageSuccess: (state, { payload: { accountId, image } }: PayloadAction<OfAccount & { image: VaultCustomImage }>) => {
      const vault = findVault(state, { accountId, vaultId: image.vaultId });
      if (vault?.imageId !== image.imageId) return;
      keepImage(state, accountId, image);
      if (vault.categoryId) vault.image = image.imagePath;
    },
    cleanUnseenCompletedGoalsVaultIds: (state) => {
      state.unseenCompletedGoalsVaultIds = [];
    },
    /** With what `SortVaults` is sent. */
    updateVaultsOrder: (state, { payload }: PayloadAction<OfAccount & { vaults: SortedVaultDto }>) => {
      const account = getAccountById(state.accounts, payload.accountId);
      if (account) account.vaults = updateSortOrder(payload.vaults, account.vaults);
    },
    getCategoriesImagesNamesSuggestionsRequest: unchanged(),
    getCategoriesImagesNamesSuggestionsSuccess: (state, { payload: { categories } }: PayloadAction<Replies.CategoriesReply>) => {
      if (!categories) return;
      state.categories = {
        custom: toTable(categories.filter(({ visible }) => visible)),
        default: toTable(categories.filter(({ visible }) => !visible)),
      };
    },
    getCategoriesImagesNamesSuggestionsFailure: unchanged(),

    // One vault
    updateVaultIdSelected: (state, { payload }: PayloadAction<number>) => {
      state.selectedVaultId = payload;
      delete state.awaitedAccountId;
    },
    /** After a change of the vault, before one, or to see whether there was one. */
    getVaultRequest: {
      reducer: (state, { payload, meta }: PayloadAction<OfVault, string, VaultReading>) => {
        const vault = findVault(state, payload);
        if (!vault) return;
        if (meta.isMereCheck) vault.renewal ??= 'check';
        else if (vault.renewal !== 'late') vault.renewal = 'running';
      },
      prepare: (payload: OfVault, meta: VaultReading = {}) => ({ payload, meta }),
    },
    noteVaultLate: (state, { payload }: PayloadAction<OfVault>) => {
      const vault = findVault(state, payload);
      if (vault?.renewal !== 'running') return;
      vault.renewal = 'late';
      delete getAccountById(state.accounts, payload.accountId)?.nestraBalance;
    },
    /** The vault as the service has it now. */
    updateVaultDetails: (state, { payload: { accountId, vault } }: PayloadAction<OfAccount & { vault: Replies.ServerVault }>) => {
      const account = getAccountById(state.accounts, accountId);
      const [renewed] = VaultFactory.createVaults(state, accountId, [vault]);
      if (!account || !renewed) return;
      const index = account.vaults.findIndex(({ id }) => id === vault.id);
      const [former] = account.vaults.splice(index < 0 ? account.vaults.length : index, 1, renewed);
      // The total comes with the dashboard.
      if (former && !Object.is(former.balance, renewed.balance)) delete account.nestraBalance;
    },
    /** Its money has gone to the account's money box. */
    noteVaultClosed: (state, { payload }: PayloadAction<OfVault>) => {
      const offered = state.operation.vaults.findIndex(({ id }) => id === payload.vaultId);
      if (offered >= 0) state.operation.vaults.splice(offered, 1);
      const account = getAccountById(state.accounts, payload.accountId);
      const closed = findVault(state, payload);
      if (!account || !closed) return;
      account.vaults = account.vaults.filter((vault) => vault !== closed);
      const moneyBox = account.vaults.find(({ type }) => type === VaultType.MoneyBox);
      if (moneyBox) moneyBox.balance = round(moneyBox.balance + closed.balance, 2);
    },
    /** The customer has seen that the goal is reached. */
    noteCelebrationSeen: (state, { payload }: PayloadAction<OfVault>) => {
      const vault = findVault(state, payload);
      if (vault) vault.isCelebrated = true;
    },
    getVaultEventsRequest: startEvents,
    getVaultEventsSuccess: (state, { payload }: PayloadAction<OfVault & Replies.VaultEventsReply>) => {
      const vault = findVault(state, payload);
      if (vault) vault.events = EventFactory.createEventOperation(payload.pagination, payload.data, vault.events.eventGroup);
    },
    getVaultEventsFailure: noteEventsFailure('older'),
    getVaultEventsOnRefreshRequest: startEvents,
    /** All events that are new. Older ones move on to later pages, and what comes after them stays as it was. */
    getVaultEventsOnRefreshSuccess: (state, { payload }: PayloadAction<OfVault & Replies.VaultEventsReply>) => {
      const vault = findVault(state, payload);
      if (!vault) return;
      const { paginationInf } = vault.events;
      const { totalItems, hasNextPage } = payload.pagination;
      const eventGroup = EventFactory.joinEvents(vault.events.eventGroup, payload.data);
      const count = Object.values(eventGroup.data).flat().length;
      vault.events = {
        eventGroup,
        paginationInf: {
          totalItems,
          hasNextPage: hasNextPage && paginationInf.hasNextPage,
          pageNumber: Math.max(paginationInf.pageNumber, Math.floor(count / PAGE_SIZE_EVENTS)),
        },
      };
    },
    getVaultEventsOnRefreshFailure: noteEventsFailure('newer'),

    // The vault being made or changed
    updateCategoryIdSelected: (state, { payload }: PayloadAction<string>) => {
      state.categoryIdSelected = payload;
    },
    setCurrentEditVaultCustomImage: (
      state,
      { payload: { imageId, imagePath } }: PayloadAction<NonNullable<CustomImages['currentEditVaultCustomImage']>>,
    ) => {
      state.customImages = { ...state.customImages, currentEditVaultCustomImage: { imageId, imagePath } };
    },
    updateVaultCustomImage: (state, { payload }: PayloadAction<VaultCustomImage>) => {
      if (state.accountSelectedId !== undefined && payload.vaultId) keepImage(state, state.accountSelectedId, payload);
    },
    /** The answer to `InitTransferContext`. */
    updateOperation: (state, { payload: { accountId, accounts, vaults } }: PayloadAction<OfAccount & Replies.TransferContext>) => {
      renewBalances(state, accounts);
      state.operation = {
        accounts: accounts.map((account) => getAccountById(state.accounts, account.id) ?? AccountFactory.createAccount(account)),
        vaults: VaultFactory.createVaults(state, accountId, vaults),
      };
    },
    resetOperation: (state) => {
      state.operation = nestraInitialState.operation;
    },

    // Banners and questions
    getDisclaimersRequest: unchanged<{ vaultId: number }>(),
    getDisclaimersSuccess: (state, { payload }: PayloadAction<Replies.DisclaimersReply>) => {
      state.disclaimers = payload.disclaimers;
    },
    getDisclaimersFailure: unchanged(),
    removeVaultDisclaimer: (state, { payload }: PayloadAction<{ vaultId: number; type: DisclaimerType }>) => {
      for (const disclaimer of state.disclaimers ?? [])
        if (disclaimer.type === payload.type) disclaimer.vaults = disclaimer.vaults.filter((id) => id !== payload.vaultId);
    },
    cleanDisclaimers: (state) => {
      delete state.disclaimers;
    },
    getFaqsRequest: (state) => {
      delete state.hasFaqsFailure;
    },
    getFaqsSuccess: (state, { payload }: PayloadAction<Replies.FaqsReply>) => {
      state.faqs = createTopicsFaqs(payload);
    },
    getFaqsFailure: (state) => {
      state.hasFaqsFailure = true;
    },
  },
});

export const NestraActions = nestraSlice.actions;
export const NestraReducer = nestraSlice.reducer;
