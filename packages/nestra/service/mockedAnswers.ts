import type { InferInput } from 'valibot';
import type * as replies from './replies/index.ts';

// What a developer without the services works on: a customer with one account and two vaults.
export const mockedInitOperation: InferInput<typeof replies.initReply> = {
  accountsInformation: [{ account: { id: 1, name: 'Main account', balance: 1200, availableBalance: 1200, haveNestra: true } }],
  anyAccountSubscribed: true,
};

export const mockedDashboard: InferInput<typeof replies.dashboardReply> = {
  balance: 250,
  vaults: [
    { id: 1, type: 'MoneyBox', customName: 'Money box', balance: 50, category: 'MONEY_BOX', order: 0 },
    { id: 2, type: 'GenericVault', customName: 'Holidays', balance: 200, category: '1', order: 1, isGoal: true },
  ],
};

export const mockedCategories: InferInput<typeof replies.categoriesReply> = {
  categories: [
    { id: '1', name: 'Travel', order: 0, suggestions: ['Holidays'], visible: true },
    { id: 'MONEY_BOX', name: 'Money box', order: 1 },
  ],
};

export const mockedEvents: InferInput<typeof replies.vaultEventsReply> = {
  data: [],
  pagination: { pageNumber: 1, hasNextPage: false, totalItems: 0 },
};

export const mockedTransfer: InferInput<typeof replies.transferSimulationReply> = {
  information: { amount: 10, isAccountingTransfer: true, creditVault: { id: 2, balanceAfterTransaction: 210 } },
};
