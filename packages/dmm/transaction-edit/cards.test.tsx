import { render, screen } from '@testing-library/react-native';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { stateAfter } from '#testing/stateAfter.ts';
import { CardItem } from './CardItem.tsx';
import { MulticardItem } from './MulticardItem.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, options: { returnObjects?: boolean; nrOfTransactions?: string; linebreak?: string } = {}) =>
      options.returnObjects ? [] : `${options.nrOfTransactions ?? key.split('.').at(-1)}${options.linebreak ?? ''}`,
  }),
}));
jest.mock('#state/categories/selectors.ts', () => ({
  ...jest.requireActual('#state/categories/selectors.ts'),
  selectCategoryName: (_state: unknown, categoryId?: string) => categoryId && `category ${categoryId}`,
}));

test.each([
  [1, 'nrOfTransaction'],
  [99, '99'],
  [100, '100\n'],
  [999, '999\n'],
  [1000, '999+\n'],
])('the card for %d transactions counts them', async (count, text) => {
  await render(<MulticardItem nTransactionsSelected={count} />, { wrapper: inFlow({ state: stateAfter([]) }) });
  expect(screen.getByText(text, { normalizer: (shown) => shown })).toBeOnTheScreen();
});

test.each<[string, Partial<DmmTransaction>, string | null]>([
  ['its category', { categoryId: '21' }, 'category 21'],
  ['the one that it is getting', { categoryId: '21', pendingCategoryId: '8', isPendingCategorizationRequest: true }, 'category 8'],
  ['none before it has one', { categoryId: UN_CATEGORIZED_ID }, null],
])('a transaction’s card names %s', async (_, fields, name) => {
  const transaction = aTransaction('tea', fields);
  const state = stateAfter([DMMActions.transactions.fetchUserTransactionByIdSuccess({ transaction })]);
  await render(<CardItem transactionId="tea" />, { wrapper: inFlow({ state }) });
  const names = screen.queryAllByText(/^category/).map(({ children }) => children[0]);
  expect(names).toEqual(name ? [name] : []);
});
