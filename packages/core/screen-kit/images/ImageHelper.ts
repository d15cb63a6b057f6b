import type { ImageSource } from '@component-factory/base';
import { Images } from '@component-factory/theme-aurelle/assets';
import { NativeBridgeAccounts } from '#bridges/NativeBridgeAccounts.ts';
import { Environment } from '#config/Environment.ts';
import { getAccountPicture } from './getAccountPicture.ts';
import { toImageSource } from './toImageSource.ts';

/** An account or a card, as far as its picture goes. */
export type PicturedRecord = {
  id?: number | string;
  sequenceNumber?: number | string;
  fiid?: string;
  accountType?: string;
  cardFiid?: string;
  cardAccountType?: string;
  groupIds?: readonly number[];
  image?: ImageSource;
};

/** The host's picture as base64 text. A card's picture counts for more than its account's, also when there is none. */
const askHost = async (record: PicturedRecord): Promise<string> => {
  const { id, sequenceNumber, fiid, accountType, cardFiid, cardAccountType } = record;
  if ((fiid && accountType) || (cardFiid && cardAccountType)) {
    return NativeBridgeAccounts.getCardImageAsync(fiid || cardFiid || '', accountType || cardAccountType || '');
  }
  const sequence = typeof id === 'number' ? id : sequenceNumber;
  return sequence === undefined ? '' : NativeBridgeAccounts.getAccountImageBySequenceAsync(String(sequence));
};

const getDefaultImage = (record?: PicturedRecord): ImageSource =>
  record?.groupIds ? getAccountPicture(record.groupIds) : Images.CardMastercardFix;

const fetchImage = async (record: PicturedRecord): Promise<ImageSource> => {
  const picture = await askHost(record).catch(() => '');
  if (picture) return toImageSource(picture);
  if (!Environment.RN_DEBUG) console.warn('Could not get Account or Card Image on getImage, returning default image');
  return getDefaultImage(record);
};

const addImageToAccountAndCard = async <R extends PicturedRecord>(record: R): Promise<R> =>
  record.image ? record : { ...record, image: await fetchImage(record) };

/** Gives accounts and cards the pictures that the host application shows for them. */
export const ImageHelper = {
  /** Never fails: without a picture of the host's there is a default one. */
  fetchImage,
  getDefaultImage,
  addImageToAccountAndCard,
  addImagesToAccountsAndCards: <R extends PicturedRecord>(records: readonly R[]): Promise<R[]> =>
    Promise.all(records.map(addImageToAccountAndCard)),
};
