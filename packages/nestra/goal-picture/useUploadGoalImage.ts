import { NativeBridgeUploads } from '@vantor/core/bridges';
import { useIsMounted } from '@vantor/core/screen-kit';
import { toImageSource, writeImageInCache } from '@vantor/core/screen-kit/images';
import { attemptAsync } from 'es-toolkit';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import type { CategoryTable, Vault } from '#records/types.ts';
import { tellFailure } from '#service/tellFailure.ts';
import { selectCustomImagesVaultsByAccountId } from '#state/selectors.ts';
import { type GoalPhoto, sendPhoto } from './sentPhotos.ts';

interface PickedPhoto {
  /** As base64 text. */
  picture: string;
  imagePath?: string;
}

interface UploadOptions {
  categories: CategoryTable;
  /** The category in front: the goal gets the picture that is seen. */
  categoryId: string;
  /** The goal, once there is one. */
  vault?: Vault;
  /** Told when the customer begins to choose. */
  onClick: () => void;
  /** Told when they have chosen a photo. */
  onPick?: () => void;
}

/** The goal's own photo: one for each category that the customer has given one to. */
export const useUploadGoalImage = ({ categories, categoryId, vault, onClick, onPick }: UploadOptions) => {
  const accountId = useSelectedAccountId();
  const customImages = useSelector(selectCustomImagesVaultsByAccountId);
  /** Without a photo where the customer has gone back to the category's picture. */
  const [chosen, setChosen] = useState<Record<string, GoalPhoto | undefined>>({});
  const [sent, setSent] = useState<{ categoryId: string; image?: string }>();
  const isBusy = useRef(false);
  const isMounted = useIsMounted();
  const vaultId = vault?.id ?? 0;

  // The device may still keep the photo that another device has replaced.
  const kept = customImages.find((image) => image.vaultId === vaultId && image.imageId === vault?.imageId);
  const savedPhoto = vault?.imageId ? { imageId: vault.imageId, imagePath: kept?.imagePath } : undefined;
  const photoOf = (id: string) => (id in chosen || id !== vault?.categoryId ? chosen[id] : savedPhoto);
  const photo = photoOf(categoryId);

  const keep = (next?: GoalPhoto) => setChosen((photos) => ({ ...photos, [categoryId]: next }));
  /** Shows the photo at once. When it can't be sent, the picture of before is back. */
  const send = async ({ picture, imagePath }: PickedPhoto): Promise<void> => {
    setSent({ categoryId, image: toImageSource(picture) });
    const [failure, imageId] = await attemptAsync(() => sendPhoto(accountId, vaultId, picture));
    if (imageId) keep({ imageId, imagePath });
    else if (isMounted()) tellFailure(failure);
  };
  const pick = async (): Promise<PickedPhoto | undefined> => {
    const picture = await NativeBridgeUploads.getImageAsync(photo !== undefined);
    if (!picture) return undefined;
    onPick?.();
    return { picture, imagePath: await writeImageInCache(picture) };
  };
  const choose = async (): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    onClick();
    setSent({ categoryId });
    const [isClosed, picked] = await attemptAsync(pick);
    if (picked) await send(picked);
    else if (!isClosed) keep(undefined);
    setSent(undefined);
    isBusy.current = false;
  };

  return {
    /** Nothing while the goal has its category's picture. */
    photo,
    keep,
    /** A photo is being chosen or sent. */
    isLoading: sent !== undefined,
    handlePress: () => void choose(),
    /** An address or a file. */
    getImage: (id: string): string | undefined =>
      (sent?.categoryId === id && sent.image) || photoOf(id)?.imagePath || categories.data[id]?.image,
    /** The category whose photo is on its way. */
    sentCategoryId: sent?.image && sent.categoryId,
  };
};

export type GoalPicture = ReturnType<typeof useUploadGoalImage>;
