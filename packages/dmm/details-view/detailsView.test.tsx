import type { UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import { dayFromToday, daysOf } from '#testing/aggregates.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { DetailsViewPage } from './DetailsViewPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string) => (key.includes('dateFriendlyNames') ? Array.from({ length: 12 }, () => 'month') : key.split('.').at(-1)),
  }),
}));

const { base, graphs, payments } = DMMActions;
const { INCOME, OUTCOME } = DetailsViewMode;

const GROUPS = { cats: CategoryGroup.Expenses, gifts: CategoryGroup.Income, funds: CategoryGroup.InvestmentsAndSavings };
const personalizedCategories = Object.entries(GROUPS).map(([id, categoryGroup]) => ({
  id,
  name: id,
  categoryGroup,
  iconId: '',
  iconBase64: '',
}));
const categoryDefinitions = ['9', '10', '11', '12', '13', '14', '21', '23', '27'].map((id) => ({
  id,
  name: `Category ${id}`,
  categoryDesign: CategoryDesign.Home,
}));

const spending = (amounts: Record<string, number>): CategoryAggregate[] =>
  Object.entries(amounts).map(([id, spentAmount]) => ({ id, spentAmount, average: 10 }));

const DUE = { Rent: 1, Water: 3 };
const upcomingPayments = Object.entries(DUE).map(([description, days]) => ({
  paymentId: description,
  description,
  dueDate: dayFromToday(days),
  amount: -10,
  isForecast: false,
}));

const open = async (categories: CategoryAggregate[], side: DetailsViewMode = OUTCOME, actions: UnknownAction[] = []) => {
  const week = { startDate: dayFromToday(0), endDate: dayFromToday(3), impactedCycles: [{ cycleId: 'now' }] };
  const cycle = {
    cycleId: 'now',
    cycleAggregate: { categories },
    dayAggregatesDto: { days: daysOf('now', -9, 5) },
    weekAggregatesDto: { weeks: [week] },
  };
  return openPage({
    route: DMMPaths.DMM_DETAILS_VIEW,
    component: DetailsViewPage,
    params: { detailsViewMode: side },
    actions: [
      dashboardLoaded({ categoryDefinitions: { categoryDefinitions, personalizedCategories } }),
      UserActions.updatePrivacyMode(false),
      graphs.getAggregatePaginatedSuccess({ isLastPage: true, aggregatesOutputDtos: [cycle] }),
      payments.fetchUpcomingPaymentsSuccess({
        upcomingPayments,
        upcomingAmount: -20,
        hasAtLeastOneUpcomingPaymentError: false,
        hasSeenForecastPaymentDetailDisclaimer: false,
      }),
      ...actions,
    ],
  });
};
const named = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ children }) => children[0]);
const categories = () => named(/^(Category \d+|cats|gifts|funds)$/);
const due = () => named(/^(Rent|Water)$/);

const everything = spending({ 9: 5, 21: 5, 23: 5, 27: 5, cats: 5, gifts: 5, funds: 5, unknown: 5 });

test.each([
  ['spent', OUTCOME, ['Category 9', 'Category 27', 'cats']],
  ['received', INCOME, ['Category 21', 'gifts']],
])('what was %s has categories of its own', async (_, side, expected) => {
  await open(everything, side);
  expect(categories()).toEqual(expected);
});

test('the other side opens in place, with the same kind of list', async () => {
  await open(everything);
  await fireEvent.press(screen.getByText('transactions'));
  await fireEvent.press(screen.getByText('income'));
  screen.getByText(/^received /);
  expect(categories()).toEqual([]);
});

test('a day and a week show what is due then, months and income nothing', async () => {
  const { dispatch } = await open([]);
  const select = (index: number) => dispatch(base.updateSelectedChartPointIndex(index));
  expect(due()).toEqual([]);
  screen.getByText('emptyStateCategoryListSpent');

  await select(4);
  expect(due()).toEqual(['Rent']);
  expect(screen.queryByText('categories')).toBeNull();

  await dispatch(base.updateWeeklyViewVisualizationMode(true));
  await select(0);
  expect(due()).toEqual(['Rent', 'Water']);

  await dispatch(base.updateDetailsViewVisualizationMode(VisualizationMode.MONTHS6));
  await select(0);
  expect(due()).toEqual([]);
});

test('categories that came to nothing stay folded until they are asked for', async () => {
  await open(spending({ 10: 0, 9: 7, 11: 0, 12: 0, 13: -2, 14: 0, 27: 0 }));
  expect(categories()).toEqual(['Category 9', 'Category 13', 'Category 10', 'Category 11', 'Category 12']);
  await fireEvent.press(screen.getByText('showMore'));
  expect(categories()).toHaveLength(7);
  expect(screen.queryByText('showMore')).toBeNull();
});

test.each([
  ['the usual one', { averageAmountWithinHistory: 612, actualVsAverageAmountWithinHistory: 0 }, '0suffixValue', 'same'],
  [
    'a higher one',
    { averageAmountWithinHistory: 4000, actualVsAverageAmountWithinHistory: -328 },
    '328suffixValue',
    '328suffixValue below',
  ],
  ['that of the period, without a usual one', {}, '3.662suffixValue', '3.662suffixValue above'],
])('a category is compared with the average beside it: %s', async (_, averages, difference, spoken) => {
  await open([{ id: '9', spentAmount: 3672, average: 10, ...averages }]);
  expect(screen.getByText(difference)).toHaveAccessibleName(spoken);
});

test('a category opens with the period in view, transactions without one are to get theirs', async () => {
  const { navigate } = await open(spending({ 9: 7, 27: 3 }));
  await fireEvent.press(screen.getByText('Category 9'));
  await fireEvent.press(screen.getByText('Category 27'));
  expect(navigate.mock.calls).toEqual([
    [DMMPaths.DMM_CATEGORY_DETAIL, { categoryId: '9', currentVisualizationMode: VisualizationMode.DAILY }],
    [DMMPaths.DMM_ASSIGN_CATEGORY, expect.objectContaining({ cycleIds: ['now'] })],
  ]);
});

test('the slice of the small categories leads to the largest of them', async () => {
  const { navigate } = await open(spending({ 14: 1, 9: 50, 10: 40, cats: 2, 11: 30, 12: 20, 13: 10 }));
  const [dots] = screen.getByLabelText(/^topExpenses/).queryAll(({ type }) => type === 'RNSVGCircle');
  await fireEvent.press(dots!);
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_CATEGORY_DETAIL, expect.objectContaining({ categoryId: 'cats' }));
});

test('figures that didn’t come aren’t told as nothing spent', async () => {
  const { dispatch } = await open([]);
  await dispatch(
    graphs.setIntervalsDate({ intervalsDate: { startDate: '2024-03-10T00:00:00.000Z', endDate: '2024-03-12T00:00:00.000Z' } }),
  );
  expect(screen.queryByText('emptyStateCategoryListSpent')).toBeNull();
});

test.each([
  ['the current cycle shows days again', 'now', VisualizationMode.DAILY],
  ['an older one stays as it is', 'before', VisualizationMode.MONTHS6],
])('after the way back %s', async (_, cycleId, expected) => {
  const { dispatch, goBack, dmm } = await open([]);
  await dispatch(base.updateDetailsViewVisualizationMode(VisualizationMode.MONTHS6), base.updateDetailsGraphSelectedCycleId(cycleId));
  await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(dmm().base.graphTimeOptionSelected.detailsView).toBe(expected);
});
