import { getVaultImageCache } from '#images/getVaultImageCache.ts';
import type { ServerVault } from '#service/replies/index.ts';
import { getAccountById } from '#state/accounts.ts';
import { getCustomImagesAccount } from '#state/customImages.ts';
import type { NestraState } from '#state/NestraState.ts';
import type { Categories, Vault, VaultCustomImage, VaultEvents } from './types.ts';

interface Surroundings {
  currency: string;
  categories?: Categories;
  customImages: readonly VaultCustomImage[];
  /** What has been read already, by vault. */
  events: ReadonlyMap<number, VaultEvents>;
}

const createVault = (
  { category: categoryId = '', customName, ...vault }: ServerVault,
  { currency, categories, customImages, events }: Surroundings,
): Vault => {
  const category = categories?.default.data[categoryId] ?? categories?.custom.data[categoryId];
  const ownImage = getVaultImageCache({ customImages, vault })?.imagePath;
  return {
    ...vault,
    isAccount: false,
    name: customName,
    currency,
    category: category?.name ?? '',
    categoryId: category?.id ?? '',
    image: (category && (ownImage ?? category.image)) ?? '',
    events: events.get(vault.id) ?? {
      eventGroup: { ids: [], data: {} },
      paginationInf: { pageNumber: 0, hasNextPage: true, totalItems: 0 },
    },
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
      events: new Map(account?.vaults.map(({ id, events }) => [id, events])),
    };
    return vaults.map((vault) => createVault(vault, surroundings));
  },
};
