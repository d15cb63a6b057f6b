import { renderHook } from '@testing-library/react-native';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import { dashboardLoaded, stateAfter } from '#state/stateAfter.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { usePreviewSearch } from './usePreviewSearch.ts';

const { accounts, base, graphs } = DMMActions;
const { DAILY, CLOSED_CYCLE, MONTHS6, MONTHS12 } = VisualizationMode;

const days = ['2024-04-02', '2024-04-01'].map((date) => ({ date, cycleId: 'now' }));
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
const none = { startDate: undefined, endDate: undefined };

test.each([
  ['the selected cycle', [], 'selected', undefined, none],
  ['a closed cycle', [show(CLOSED_CYCLE)], 'selected', undefined, none],
  ['six months', [show(MONTHS6)], '6months', undefined, none],
  ['a year', [show(MONTHS12)], '12months', undefined, none],
  ['a chosen period', [pick], '12months', undefined, period],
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
  expect(result.current).toEqual({ cycleType, cycleIds, filters: { dates, accountIds: undefined } });
});

test('only the accounts that the dashboard is limited to count', async () => {
  const state = stateAfter([...loaded, accounts.changeAccountsFilteredSelected(['a'])]);
  const { result } = await renderHook(() => usePreviewSearch({ categoryIds: ['9'] }), { wrapper: inFlow({ state }) });
  expect(result.current.filters).toMatchObject({ accountIds: ['a'], categoryIds: ['9'] });
});
