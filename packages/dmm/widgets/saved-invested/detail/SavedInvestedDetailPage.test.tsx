import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { getBarHeight, getScrollOffset } from './measures.ts';
import { SavedInvestedDetailPage } from './SavedInvestedDetailPage.tsx';

const mockTexts: Record<string, string> = {
  moreValue: '<Light>Saved</Light> <Value></Value> more',
  lessValue: 'Saved <Value/> less',
  disclaimer: '<b><savedInvestedValue/></b>, a month <average/>',
  suffixValue: '€',
};
jest.mock('react-i18next', () => {
  const months = Array.from({ length: 12 }, (_, index) => `month ${index + 1}`);
  const t = (key: string) => {
    const name = key.split('.').at(-1) ?? '';
    return name.startsWith('month') ? months : (mockTexts[name] ?? name);
  };
  return { useTranslation: () => ({ t }) };
});

const savedIn = (cycleId: string, cycleMonth: number, spentAmount: number) => ({
  cycleId,
  cycleMonth,
  categories: [{ id: INVESTMENT_AND_SAVINGS_ID, spentAmount }],
});
/** The customer's two cycles are of the same month in two years; ten others come before them. */
const open = (now: number, before: number) =>
  openPage({
    route: DMMPaths.DMM_SAVED_INVESTED_DETAIL,
    component: SavedInvestedDetailPage,
    actions: [
      dashboardLoaded({
        contextCycles: { currentCycle: aCycle('now'), previousCycles: [{ ...aCycle('before'), startDate: '2023-03-05' }] },
        cyclesAggregates: { categoriesWithExpenses: [], cyclesAggregate: [savedIn('now', 3, now), savedIn('before', 3, before)] },
      }),
    ],
    answers: { SearchTransactions: () => ({ data: { payload: { transactions: [], pagination: {} } } }) },
  });

afterEach(() => jest.restoreAllMocks());

test('each month is compared with the one before it, and shows its own transactions', async () => {
  const { asked, dmm } = await open(100, 250.5);
  const searched = () => asked('SearchTransactions').map(({ data }) => data.cycleIds);
  screen.getByLabelText('Saved 150,50 € less');
  expect(screen.queryByLabelText(/a month/)).toBeNull();
  await waitFor(() => expect(searched()).toEqual([['now']]));

  await fireEvent.press(screen.getByRole('button', { name: 'Month 3 2023, 250,50 €' }));
  screen.getByLabelText('Saved 250,50 € more');
  await waitFor(() => expect(searched()).toEqual([['now'], ['before']]));
  expect(dmm().base.selectedCycleId).toBe('now');

  await fireEvent.press(screen.getByRole('button', { name: 'Month 5, 0,00 €' }));
  screen.getByText('noPreviousValue');
  await waitFor(() => screen.getByText('noTransactions'));
  expect(searched()).toHaveLength(2);
});

test('as much as the month before is the same to the cent', async () => {
  await open(0.3, 0.1 + 0.2);
  expect(screen.getByText('sameValue')).toBeOnTheScreen();
});

test('a single month with savings is spread over the year', async () => {
  await open(600, 0);
  expect(screen.getByLabelText('600,00 €, a month 50,00 €')).toBeOnTheScreen();
});

test.each([
  [1000, 1000, 186],
  [500, 1000, 107.5],
  [0, 1000, 8],
  [0, 0, 8],
])('%d of at most %d is a bar of %d', (amount, most, height) => expect(getBarHeight(amount, most)).toBe(height));

test.each([
  ['the last', 11, 254],
  ['one in the middle', 8, 118],
  ['the first', 0, 0],
])('%s month is seen together with its tooltip', (_, index, offset) => expect(getScrollOffset(index, 12, 390)).toBe(offset));
