import { getVaultImageCache } from '#images/getVaultImageCache.ts';
import type { ServerVault } from '#service/replies/index.ts';
import { getAccountById } from '#state/accounts.ts';
import { getCustomImagesAccount } from '#state/customImages.ts';
import type { NestraState } from '#state/NestraState.ts';
import type { Categories, Vault, VaultCustomImage } from './types.ts';

interface Surroundings {
  currency: string;
  categories?: Categories;
  customImages: readonly VaultCustomImage[];
  /** The vaults as they were, by id. */
  known: ReadonlyMap<number, Vault>;
}

const createVault = (
  { category: categoryId = '', customName, ...vault }: ServerVault,
  { currency, categories, customImages, known }: Surroundings,
): Vault => {
  const category = categories?.default.data[categoryId] ?? categories?.custom.data[categoryId];
  const { events, isCelebrated } = known.get(vault.id) ?? {};
  const ownImage = getVaultImageCache({ customImages, vault })?.imagePath;
  return {
    ...vault,
    isAccount: false,
    name: customName,
    currency,
    category: category?.name ?? '',
    categoryId: category?.id ?? '',
    image: (category && (ownImage ?? category.image)) ?? '',
    events: events ?? {
      eventGroup: { ids: [], data: {} },
      paginationInf: { pageNumber: 0, hasNextPage: true, totalItems: 0 },
    },
    isCelebrated: isCelebrated && vault.goalInformation?.showGoalCompletedAnimation,
  };
};

export const VaultFactory = {
  /** Makes an account's vaults of what the service says of them, with the categories and the pictures that the state holds. */
  createVaults: (
    { accounts, categories, customImages }: Pick<NestraState, 'accounts' | 'categories' | 'customImages'>,
    accountId: number | undefined,
    vaults: readonly ServerVault[],
  ): Vault[] => {
    const account = getAccountById(accounts, accountId);
    const surroundings: Surroundings = {
      currency: account?.currency ?? 'EUR',
      categories,
      customImages: getCustomImagesAccount(accountId, customImages),
      known: new Map(account?.vaults.map((vault) => [vault.id, vault])),
    };
    return vaults.map((vault) => createVault(vault, surroundings));
  },
};
