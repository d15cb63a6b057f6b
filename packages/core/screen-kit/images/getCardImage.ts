import type { ImageSource } from '@component-factory/base';
import { Images } from '@component-factory/theme-aurelle/assets';
import { errorText } from '#bridges/diagnostics.ts';
import { NativeBridgeAccounts } from '#bridges/NativeBridgeAccounts.ts';
import { toImageSource } from './toImageSource.ts';

/** The host's picture of a card, else a default one. */
export const getCardImage = async (fiid: string, accountType: string): Promise<ImageSource> => {
  try {
    const picture = await NativeBridgeAccounts.getCardImageAsync(fiid, accountType);
    return picture ? toImageSource(picture) : Images.CardVisaClassic;
  } catch (error) {
    console.warn('Error getting image of a card: ', errorText(error));
    return Images.CardMastercardFix;
  }
};
