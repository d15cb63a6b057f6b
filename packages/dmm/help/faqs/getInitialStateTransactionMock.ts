import { CategorizationSource } from '#enums/CategorizationSource.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryType } from '#enums/CategoryType.ts';
import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

const DAY = '2022-06-01T00:00:00.0000000Z';
const TIME = '2022-06-01T08:01:20.0000000Z';

const TEXTS = {
  pt: {
    description: 'Compra Supermercado',
    category: 'Supermercado',
    account: 'Conta',
    accountName: 'Conta DMM',
    cycle: 'Ciclo do movimento',
    dates: ['Data movimento', 'Data lançamento', 'Data valor'],
  },
  en: {
    description: 'Buy Supermarket',
    category: 'Supermarket',
    account: 'Account',
    accountName: 'Account DMM',
    cycle: 'Cycle',
    dates: ['Movement Date', 'Release Date', 'Date Value'],
  },
} as const;

/** A sample to show what can be done with a transaction. */
export const getInitialStateTransactionMock = (language: string): DmmTransaction => {
  const texts = TEXTS[language === 'pt' ? 'pt' : 'en'];
  return {
    id: '000000001',
    cycleId: '0000000001',
    accountId: 'MOCKED_ACCOUNT',
    categoryId: '9',
    code: '8054',
    description: texts.description,
    amount: -34.2,
    currency: 'EUR',
    date: DAY,
    customerFacingDate: DAY,
    dateWithTime: TIME,
    customerFacingDateTime: TIME,
    category: {
      categoryId: '9',
      name: texts.category,
      type: CategoryType.Canonical,
      group: CategoryGroup.Expenses,
      source: CategorizationSource.CategorizationEngine,
    },
    excludedFromAnalysis: false,
    isMovableToPreviousCycle: true,
    isMovableToNextCycle: true,
    tagIds: [],
    properties: [
      {
        label: texts.account,
        value: { accountId: '0000000000000001', accountNumber: '000 000 000 01', accountName: texts.accountName },
        type: DmmPropertyType.AccountDetail,
      },
      {
        label: texts.cycle,
        value: { cycleMonth: 6, startDateUtc: '2022-05-25T00:00:00.0000000Z', endDateUtc: '2022-06-24T00:00:00.0000000Z' },
        type: DmmPropertyType.TransactionCycle,
      },
      ...texts.dates.map((label) => ({ label, value: DAY, type: DmmPropertyType.Date })),
    ],
  };
};
