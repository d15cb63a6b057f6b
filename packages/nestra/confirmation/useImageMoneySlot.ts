import type { ImageSource } from '@component-factory/base';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { useImageVault } from '#images/useImageVault.ts';
import type { MoneySlot } from '#records/types.ts';

/** The picture of a transfer's side; a vault's comes later. */
export const useImageMoneySlot = (slot?: MoneySlot): { image?: ImageSource; isLoading: boolean } => {
  const vault = useImageVault(slot?.isAccount ? undefined : slot?.image);
  if (slot?.isAccount) return { image: AccountImageHelper.getImage(slot), isLoading: false };
  return { image: vault.image, isLoading: vault.isLoading || !slot };
};
