import { ImageContext } from '#enums/ImageContext.ts';
import { NestraService } from '#service/NestraService.ts';

/** By vault, 0 being one that is still to be created: the service gives it the photo that it got last. */
const latest = new Map<number, string>();

/** Gives the service a photo, as base64 text; it answers the photo's id. */
export const sendPhoto = async (accountId: number, vaultId: number, binaryBase64: string): Promise<string> => {
  const context = { imageContextId: vaultId, imageContext: ImageContext.Vault };
  const { imageId } = await NestraService.imageUpload({ accountId, ...context, binaryBase64 });
  latest.set(vaultId, imageId);
  return imageId;
};

/** Whether the service has got another photo since. */
export const isOvertaken = (vaultId: number, imageId: string): boolean => latest.has(vaultId) && latest.get(vaultId) !== imageId;
