import type { ImageSource } from '@component-factory/base';
import { NativeBridgeAccounts } from '#bridges/NativeBridgeAccounts.ts';
import { getAccountPicture } from './getAccountPicture.ts';
import { toImageSource } from './toImageSource.ts';

type Account = {
  /** Its sequence number. */
  id?: number | string;
  groupIds?: readonly number[];
  /** The host's picture, once it has been asked for. */
  localImageBase64?: string;
};

const feedAccountWithImage = async <A extends Account>(account: A): Promise<A> => {
  if (account.localImageBase64) return account;
  const picture =
    account.id === undefined ? '' : await NativeBridgeAccounts.getAccountImageBySequenceAsync(String(account.id)).catch(() => '');
  return { ...account, localImageBase64: picture || undefined };
};

const getDefaultImage = (account?: Account): ImageSource => getAccountPicture(account?.groupIds);

/** Keeps the host's picture in the account's own record. */
export const AccountImageHelper = {
  feedAccountWithImage,
  feedAccountsWithImages: <A extends Account>(accounts: readonly A[]): Promise<A[]> => Promise.all(accounts.map(feedAccountWithImage)),
  getDefaultImage,
  getImage: (account?: Account): ImageSource =>
    account?.localImageBase64 ? toImageSource(account.localImageBase64) : getDefaultImage(account),
};
