import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { SpendingTopDetailPage } from './SpendingTopDetailPage.tsx';

jest.mock('react-i18next', () => {
  const t = (key: string, { returnObjects, ...values }: Record<string, unknown> = {}) =>
    returnObjects ? [] : [key.split('.').at(-1), ...Object.values(values)].join(' ');
  return { useTranslation: () => ({ t }) };
});

const FOOD = '9';
const UNCATEGORIZED = '27';
const categoryDefinitions = {
  categoryDefinitions: [
    { id: FOOD, name: 'Food', categoryDesign: CategoryDesign.Alimentation },
    { id: UNCATEGORIZED, name: 'None', categoryDesign: CategoryDesign.Home },
  ],
};
const food: CategoryAggregate = { id: FOOD, spentAmount: 50, averageAmountWithinHistory: 60, actualVsAverageAmountWithinHistory: -10 };
const none: CategoryAggregate = { id: UNCATEGORIZED, spentAmount: 30, ocurrencesCount: 2 };

const open = (categories: CategoryAggregate[], cycleId = 'now') =>
  openPage({
    route: DMMPaths.DMM_SPENDING_TOP_DETAIL,
    component: SpendingTopDetailPage,
    actions: [
      dashboardLoaded({
        categoryDefinitions,
        cyclesAggregates: { categoriesWithExpenses: [], cyclesAggregate: [{ cycleId, cycleMonth: 3, categories }] },
      }),
      DMMActions.base.updateSelectedCycleId({ cycleId }),
    ],
    answers: { GetUncategorizedTransactionsByCycle: () => Promise.reject('Down') },
  });
const row = (name: string) => screen.findByRole('button', { name: new RegExp(`^${name}`) });

beforeEach(() => {
  jest.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, Partial<CategoryAggregate>, string]>([
  ['more than usual', { actualVsAverageAmountWithinHistory: 12.5 }, '12,50 above'],
  ['less than usual', { actualVsAverageAmountWithinHistory: -12.5 }, '12,50 below'],
  ['as usual', { actualVsAverageAmountWithinHistory: 0, average: 50 }, 'same'],
  ['more than the short average', { actualVsAverageAmountWithinHistory: 0, average: 20 }, '30,00 above'],
])('a category that cost %s', async (_, figures, spoken) => {
  await open([{ ...food, ...figures }]);
  expect(screen.getByLabelText(spoken)).toBeOnTheScreen();
  expect(screen.getByText('averageAmount 60,00 suffixValue')).toBeOnTheScreen();
});

test('a screen reader hears whose share a bar is', async () => {
  await open([food]);
  const [bar] = screen.container.queryAll(({ props }) => props.accessible === true && props.onClick === undefined);
  expect(within(bar!).getByLabelText('Food')).toBeOnTheScreen();
  expect(bar).toHaveTextContent('100%');
});

test('in a cycle that has ended nothing is set beside the average, and what has no category is still counted', async () => {
  await open([food, none], 'before');
  expect(screen.queryByText(/averageAmount/)).toBeNull();
  expect(screen.queryByLabelText(/above|below|same/)).toBeNull();
  screen.getByText('plural 2');
});

test('without spending there is no notice, even of what has no category', async () => {
  await open([{ ...none, spentAmount: -5 }]);
  screen.getByText('default');
  expect(screen.queryByText('linkText')).toBeNull();
});

test('transactions that couldn’t be counted are counted again, and the other categories open', async () => {
  const { dispatch, asked, navigate, push } = await open([food, none]);
  const assignment = [DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: ['now'], shouldGoToConclusionAfterCategorization: true }];
  await dispatch(DMMActions.transactions.getUncategorizedTransactionsByCycleFailure());
  await fireEvent.press(await row('None'));
  await waitFor(() => expect(asked('GetUncategorizedTransactionsByCycle')).toHaveLength(1));
  await fireEvent.press(screen.getByText('buttonText'));
  expect(push).not.toHaveBeenCalled();

  await fireEvent.press(await row('Food'));
  const params = { categoryId: FOOD, currentVisualizationMode: VisualizationMode.DAILY };
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_CATEGORY_DETAIL, params);

  await dispatch(DMMActions.transactions.getUncategorizedTransactionsByCycleSuccess([{ cycleId: 'now', count: 2 }]));
  await fireEvent.press(await row('None'));
  await fireEvent.press(screen.getByText('linkText'));
  expect(push.mock.calls).toEqual([assignment, assignment]);
});
