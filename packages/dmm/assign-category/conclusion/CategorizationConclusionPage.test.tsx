/*
 * Opens the conclusion page on a store filled with chosen counts and checks its title, its card
 * and where the card's button leads. The translation mock turns keys into short names, so the
 * expectations name keys and not wording.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { CategorizationConclusionPage } from './CategorizationConclusionPage.tsx';

// Returns the last part of the key, followed by nTransactions if given: a plural card key with 2
// ends as "cardWithUncategorizedTransactionsPlural 2". Without a number, join adds only a space,
// which trim removes.
jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, { nTransactions }: { nTransactions?: number } = {}) => [key.split('.').at(-1), nTransactions].join(' ').trim(),
  }),
}));

/**
 * Puts one count in the current cycle and one in an earlier cycle; the ids 'now' and 'before' are
 * what the navigation test looks for.
 */
const open = (now: number, before: number) =>
  openPage({
    route: DMMPaths.DMM_CATEGORIZATION_CONCLUSION,
    component: CategorizationConclusionPage,
    params: { allTransactions: ['tea'] },
    actions: [
      dashboardLoaded(),
      DMMActions.transactions.getUncategorizedTransactionsByCycleSuccess([
        { cycleId: 'now', count: now },
        { cycleId: 'before', count: before },
      ]),
    ],
  });

// The second row has transactions left only in this cycle: the title isn't the final one, yet no
// card appears. The last two rows hold the border between singular and plural.
test.each([
  [0, 0, 'allCategorized', []],
  [2, 0, 'allCategorizedOnThisCycle', []],
  [0, 1, 'allCategorizedOnThisCycle', ['cardWithUncategorizedTransactionsSingular 1']],
  [0, 2, 'allCategorizedOnThisCycle', ['cardWithUncategorizedTransactionsPlural 2']],
])('with %d transactions left in this cycle and %d before it', async (now, before, title, card) => {
  await open(now, before);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryAllByText(/^card/).map(({ children }) => children[0])).toEqual(card);
});

test('goes on with the cycles before, until they too are done', async () => {
  const { navigate } = await open(0, 2);
  await fireEvent.press(screen.getByRole('button', { name: 'categorizeButton' }));
  expect(navigate.mock.calls).toEqual([
    [DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: ['before'], isCaroussel: true, shouldGoToConclusionAfterCategorization: true }],
  ]);
});
