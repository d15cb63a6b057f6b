import { NativeBridgeAutoComplete } from '@vantor/core/bridges';
import type { BeneficiaryQuery } from '#messages/index.ts';
import type { AutoCompleteBeneficiary } from './receivers.ts';

const withAccount =
  (query: BeneficiaryQuery) =>
  (accountNumber: string): AutoCompleteBeneficiary => ({ ...query, accountNumber });

/** The accounts that the host knows of some people. */
export const loadBeneficiaries = async (queries: readonly BeneficiaryQuery[] = []): Promise<AutoCompleteBeneficiary[]> => {
  const accounts = await Promise.all(queries.map((query) => NativeBridgeAutoComplete.getAutoCompleteAccounts(query)));
  return queries.flatMap((query, index) => (accounts[index] ?? []).map(withAccount(query)));
};
