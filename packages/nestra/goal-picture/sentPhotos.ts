import { getRefusal } from '@vantor/core/errors';
import { readImageInCache } from '@vantor/core/screen-kit/images';
import { ImageContext } from '#enums/ImageContext.ts';
import { Refusal } from '#service/ChangeOutcome.ts';
import { NestraService } from '#service/NestraService.ts';

/** A photo of the customer's own. */
export interface GoalPhoto {
  imageId: string;
  /** Its file, unless the device has lost it. */
  imagePath?: string;
}

/** By vault, 0 being one that is still to be created: with its next change the service gives it the photo that it got last. */
const latest = new Map<number, string>();

const toContext = (vaultId: number) => ({ imageContextId: vaultId, imageContext: ImageContext.Vault });

/** Gives the service a photo, as base64 text; it answers the photo's id. */
export const sendPhoto = async (accountId: number, vaultId: number, binaryBase64: string): Promise<string> => {
  const { imageId } = await NestraService.imageUpload({ accountId, ...toContext(vaultId), binaryBase64 });
  latest.set(vaultId, imageId);
  return imageId;
};

const sendAgain = async (accountId: number, vaultId: number, { imageId, imagePath = '' }: GoalPhoto): Promise<string> => {
  const kept = await readImageInCache(imagePath);
  const picture = kept || (await NestraService.imageDownload({ ...toContext(vaultId), imageId })).binaryBase64;
  if (!picture) throw new Error('The photo is nowhere to be had');
  return sendPhoto(accountId, vaultId, picture);
};

/** For right before a goal is saved: sends its photo again if the service has got another one since. Throws a `Refusal` if that fails. */
export const renewPhoto = async (accountId: number, vaultId: number, photo?: GoalPhoto): Promise<GoalPhoto | undefined> => {
  if (!photo || (latest.get(vaultId) ?? photo.imageId) === photo.imageId) return photo;
  try {
    return { ...photo, imageId: await sendAgain(accountId, vaultId, photo) };
  } catch (error) {
    throw new Refusal(getRefusal(error) ?? {});
  }
};

/** The vault has its photo. Another device may give it the next one. */
export const notePhotoSaved = (vaultId: number): void => void latest.delete(vaultId);
