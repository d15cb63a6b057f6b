/** An account's number in groups of four, as on a bank's papers; nothing for an empty one. */
export const formatAccountNumber = (accountNumber = ''): string | undefined =>
  accountNumber
    .replace(/\s/g, '')
    .match(/.{1,4}/g)
    ?.join(' ');
