import type { DmmTransaction } from '#state/transactions/types.ts';

export const aTransaction = (id: string, fields: Partial<DmmTransaction> = {}): DmmTransaction => ({
  id,
  description: '',
  amount: -1,
  currency: 'EUR',
  date: '2024-03-05T00:00:00.0000000Z',
  customerFacingDate: '2024-03-05T00:00:00.0000000Z',
  accountId: 'account',
  excludedFromAnalysis: false,
  ...fields,
});
