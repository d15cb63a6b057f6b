import { mockedTransactions } from './mockedAnswers.ts';

export const getMockedTransactions = ({ accountIds = [] }: { accountIds?: string[] }) => ({
  payload: { transactions: mockedTransactions.filter(({ accountId }) => accountIds.length === 0 || accountIds.includes(accountId)) },
});
