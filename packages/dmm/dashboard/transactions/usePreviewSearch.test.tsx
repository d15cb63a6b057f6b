/*
 * Checks how the state of the charts becomes a search for transactions. Most cases build a state
 * from a list of actions and render the hook once on top of it. The last one mounts a page,
 * because it needs a change of state after the first render. The actions run in order, so the
 * loaded data comes before the choice of a mode or a bar.
 */
import { renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { usePreviewSearch } from './usePreviewSearch.ts';

/**
 * Jest lets a mock factory use an outer variable whose name starts with "mock". The factory calls
 * it inside a function, since the factory may run before this constant is set.
 */
const mockIsInFront = jest.fn(() => true);
jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useIsFocused: () => mockIsInFront() }));

const { accounts, base, graphs } = DMMActions;
const { DAILY, CLOSED_CYCLE, MONTHS6, MONTHS12 } = VisualizationMode;

/**
 * The later day comes first, so index 1 means 2024-04-01 in the tests below.
 */
const days = ['2024-04-02', '2024-04-01'].map((date) => ({ date, cycleId: 'now' }));
/**
 * One bar with two cycles: the search has to name both, or it would miss part of the week.
 */
const week = { startDate: '2024-04-01', endDate: '2024-04-07', impactedCycles: [{ cycleId: 'now' }, { cycleId: 'before' }] };
const loaded = [
  dashboardLoaded(),
  graphs.getAggregatePaginatedSuccess({
    aggregatesOutputDtos: [{ cycleId: 'now', dayAggregatesDto: { days }, weekAggregatesDto: { weeks: [week] } }],
    isLastPage: true,
  }),
];
const show = base.updateDetailsViewVisualizationMode;
const select = base.updateSelectedChartPointIndex;
const period = { startDate: '2024-01-10', endDate: '2024-02-10' };
const pick = graphs.setIntervalsDate({ intervalsDate: period });
/**
 * The keys are there without values, as the hook returns them when no bar and no period is chosen.
 */
const none = { startDate: undefined, endDate: undefined };

// Each row gives the actions after loading, then the expected cycleType, cycleIds and dates. A
// chosen bar gives "specific" with its cycles; a chosen period gives "all" with its own dates.
test.each([
  ['the selected cycle', [], 'selected', undefined, none],
  ['a closed cycle', [show(CLOSED_CYCLE)], 'selected', undefined, none],
  ['six months', [show(MONTHS6)], '6months', undefined, none],
  ['a year', [show(MONTHS12)], '12months', undefined, none],
  ['a chosen period', [pick], 'all', undefined, period],
  ['a day', [show(DAILY), select(1)], 'specific', ['now'], { startDate: '2024-04-01', endDate: '2024-04-01' }],
  [
    'a week, which may touch two cycles',
    [base.updateWeeklyViewVisualizationMode(true), select(0)],
    'specific',
    ['now', 'before'],
    { startDate: '2024-04-01', endDate: '2024-04-07' },
  ],
])('the transactions of %s', async (_, actions, cycleType, cycleIds, dates) => {
  const state = stateAfter([...loaded, ...actions]);
  const { result } = await renderHook(() => usePreviewSearch({}), { wrapper: inFlow({ state }) });
  // toEqual ignores keys that are undefined, so the absent categoryGroup and categoryIds need no
  // mention.
  expect(result.current).toEqual({ cycleType, cycleIds, filters: { dates, accountIds: undefined } });
});

// The year is chosen for the details view, yet the category's page has to follow the selected day
// in its own chart and not answer "12months".
test('on a category’s page its own chart counts', async () => {
  const categoryId = '9';
  const own = { date: '2024-03-20', cycleId: 'now' };
  const state = stateAfter([
    ...loaded,
    show(MONTHS12),
    graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId }),
    graphs.getDaysAggregateByCategoryPaginatedSuccess({
      categoryId,
      response: { aggregatesOutputDtos: [{ cycleId: 'now', dayAggregatesDto: { days: [own] } }], isLastPage: true },
    }),
    select(0),
  ]);
  const { result } = await renderHook(() => usePreviewSearch({ categoryId }), { wrapper: inFlow({ state }) });
  const dates = { startDate: own.date, endDate: own.date };
  // The category also becomes a filter, though no categoryIds were passed.
  expect(result.current).toEqual({ cycleType: 'specific', cycleIds: ['now'], filters: { dates, categoryIds: [categoryId] } });
});

test('only the accounts that the dashboard is limited to count', async () => {
  const state = stateAfter([...loaded, accounts.changeAccountsFilteredSelected(['a'])]);
  const { result } = await renderHook(() => usePreviewSearch({ categoryIds: ['9'] }), { wrapper: inFlow({ state }) });
  expect(result.current.filters).toMatchObject({ accountIds: ['a'], categoryIds: ['9'] });
});

test('what is chosen on a page in front doesn’t reach the pages behind it', async () => {
  // Out of front from the first render on: the hook still takes its first selection and then holds
  // on to it.
  mockIsInFront.mockReturnValue(false);
  const Preview = () => <Text>{JSON.stringify(usePreviewSearch({}))}</Text>;
  const { dispatch } = await openPage({ route: DMMPaths.DMM_DASHBOARD, component: Preview, actions: loaded });
  await dispatch(select(1));
  // JSON leaves out undefined values, which is why the dates are an empty object and cycleIds is
  // missing.
  expect(screen.getByText('{"filters":{"dates":{}},"cycleType":"selected"}')).toBeOnTheScreen();
});
