import { ImageHelper } from '@vantor/core/screen-kit/images';
import type { AccountsReply } from '#state/accounts/types.ts';

/** Gives the customer's own accounts and cards their pictures, which the host finds by id. */
export const addAccountImages = async <Reply extends AccountsReply>(reply: Reply): Promise<Reply> => {
  if (!reply.accounts) return reply;
  const accounts = await ImageHelper.addImagesToAccountsAndCards(
    reply.accounts.map((account) => ({ sequenceNumber: account.id, ...account })),
  );
  return { ...reply, accounts };
};
