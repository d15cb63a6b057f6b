import type { VaultCustomImage } from '#records/types.ts';
import type { CustomImages } from './NestraState.ts';

const NONE: VaultCustomImage[] = [];

/** The customer's own pictures of an account's vaults. */
export const getCustomImagesAccount = (accountId?: number, customImages?: CustomImages): VaultCustomImage[] =>
  customImages?.vaultCustomImagesById?.find(({ id }) => id === accountId)?.vaultCustomImages ?? NONE;

/** The pictures of all accounts, with others for one of them. */
export const updateCustomImagesAccount = (
  vaultCustomImages: VaultCustomImage[],
  customImages: CustomImages | undefined,
  accountId: number,
): NonNullable<CustomImages['vaultCustomImagesById']> => {
  const all = customImages?.vaultCustomImagesById ?? [];
  const entry = { id: accountId, vaultCustomImages };
  return all.some(({ id }) => id === accountId) ? all.map((one) => (one.id === accountId ? entry : one)) : [...all, entry];
};
