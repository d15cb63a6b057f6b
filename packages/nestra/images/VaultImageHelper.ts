import { Platform } from '@component-factory/base/platform';
import { describeFailure } from '@vantor/core/effects';
import { readImageInCache, writeImageInCache } from '@vantor/core/screen-kit/images';
import { compact } from 'es-toolkit';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { ImageContext } from '#enums/ImageContext.ts';
import type { VaultCustomImage } from '#records/types.ts';
import { NestraService } from '#service/NestraService.ts';
import { getVaultImageCache, type PicturedVault } from './getVaultImageCache.ts';

const findKeptImage = async (vault: PicturedVault, customImages: readonly VaultCustomImage[]) => {
  const kept = getVaultImageCache({ customImages, vault });
  if (kept?.imageId !== vault.imageId) return undefined;
  return kept && (await ReactNativeBlobUtil.fs.exists(kept.imagePath).catch(() => false)) ? kept : undefined;
};

/** The pictures that customers give their vaults. The service has them, and the device keeps them as files. */
export const VaultImageHelper = {
  getVaultImageCache,

  /** Those of the vaults' pictures that needn't be asked for: the system clears such files now and then. */
  findKeptImages: async (vaults: readonly PicturedVault[], customImages: readonly VaultCustomImage[]): Promise<VaultCustomImage[]> =>
    compact(await Promise.all(vaults.map((vault) => findKeptImage(vault, customImages)))),

  /** Asks for a vault's picture and keeps it. A picture that can't be had is none. */
  feedVaultWithImage: async ({ id: vaultId, imageId }: PicturedVault): Promise<VaultCustomImage | undefined> => {
    if (!imageId) return undefined;
    try {
      const { binaryBase64 = '' } = await NestraService.imageDownload({
        imageContextId: vaultId,
        imageContext: ImageContext.Vault,
        imageId,
      });
      const imagePath = await writeImageInCache(binaryBase64);
      return imagePath ? { vaultId, imageId, imagePath } : undefined;
    } catch (error) {
      console.log('VaultImageHelper', describeFailure(error));
      return undefined;
    }
  },

  /** What an image element can show of an address or a kept file; empty for nothing. */
  getImageVault: async (path = ''): Promise<string> => {
    if (!path || Platform.is('ios') || /^(https?|data):/.test(path)) return path;
    const picture = await readImageInCache(path);
    return picture && `data:image/png;base64,${picture}`;
  },
};
