import type { DmmAccount } from '#state/accounts/types.ts';

/** An account's number as it is shown, in one or more lines. */
export const getDetailNumber = ({ detailNumber = [] }: Pick<DmmAccount, 'detailNumber'>): string => detailNumber.join('\n');
