import type { VaultCustomImage } from '#records/types.ts';

/** A vault, as far as its picture goes. */
export interface PicturedVault {
  id: number;
  /** Of the customer's own picture. */
  imageId?: string;
}

/** The vault's own picture among those kept on the device. */
export const getVaultImageCache = ({ customImages, vault }: { customImages: readonly VaultCustomImage[]; vault: PicturedVault }) =>
  vault.imageId ? customImages.find(({ vaultId }) => vaultId === vault.id) : undefined;
