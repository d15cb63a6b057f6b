import { useCallback, useEffect, useState } from 'react';
import { VaultImageHelper } from './VaultImageHelper.ts';

/** A vault's picture, as an image element can show it. Until it is known there is none. */
export const useImageVault = (imagePath?: string) => {
  const [shown, setShown] = useState<{ image?: string; isLoading: boolean }>({ isLoading: true });
  /** Shows another picture at once. */
  const updateImage = useCallback((image: string) => setShown({ image, isLoading: false }), []);

  useEffect(() => {
    let isCurrent = true;
    void VaultImageHelper.getImageVault(imagePath).then((image) => {
      if (isCurrent) updateImage(image);
    });
    return () => {
      isCurrent = false;
    };
  }, [imagePath, updateImage]);

  return { ...shown, imagePath, updateImage };
};
