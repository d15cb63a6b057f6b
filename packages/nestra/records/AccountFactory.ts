import type { NestraInitOperation, ServerAccount } from '#service/replies/index.ts';
import type { NestraAccount } from './types.ts';

/** What the host shows for an account. */
export interface AccountPicture {
  id: number;
  localImageBase64?: string;
}

const createAccount = (
  { balance = 0, accountImage, haveNestra, nesTraAccountId, nesTraBalance, ...account }: ServerAccount,
  picture?: Pick<AccountPicture, 'localImageBase64'>,
): NestraAccount => ({
  ...account,
  balance,
  isAccount: true,
  hasNestra: haveNestra,
  nestraAccountId: nesTraAccountId,
  nestraBalance: nesTraBalance,
  image: accountImage,
  localImageBase64: picture?.localImageBase64,
  vaults: [],
});

export const AccountFactory = {
  createAccount,
  createAccounts: (accountsInformation: NestraInitOperation['accountsInformation'], pictures: readonly AccountPicture[] = []) =>
    accountsInformation.map(({ account }) =>
      createAccount(
        account,
        pictures.find(({ id }) => id === account.id),
      ),
    ),
};
