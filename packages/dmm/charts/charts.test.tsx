import type { UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import { StyleSheet } from 'react-native';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getSelectedChartPointIndex, selectSelectedCycleId } from '#state/base/selectors.ts';
import { daysOf } from '#testing/aggregates.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { DailyBarChart } from './DailyBarChart.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, { day, month }: { day?: number; month?: string } = {}) => {
      if (key.includes('dateFriendlyNames')) return Array.from({ length: 12 }, () => 'month');
      return day ? `${day} ${month}` : key;
    },
  }),
}));

const { base, graphs } = DMMActions;
const cycles = ['now', 'before', 'old'].map((id) => aCycle(id));
const due = { upcomingAmount: 5, upcomingOccurrences: 1 };
const page = (cycleId: string, first: number, last: number, fields = {}) => ({
  cycleId,
  dayAggregatesDto: { days: daysOf(cycleId, first, last, fields) },
});
const answer = { isLastPage: false, lastCycleReturned: 'before' };
const loaded = [
  dashboardLoaded({ contextCycles: { currentCycle: cycles[0]!, previousCycles: cycles.slice(1) } }),
  UserActions.updatePrivacyMode(false),
  graphs.getAggregatePaginatedSuccess({ ...answer, aggregatesOutputDtos: [page('now', -10, 19, due), page('before', -40, -11)] }),
];

const open = async (side: DetailsViewMode = DetailsViewMode.OUTCOME, actions: UnknownAction[] = loaded) => {
  const opened = await openPage({
    route: DMMPaths.DMM_DETAILS_VIEW,
    component: DailyBarChart,
    params: { detailsViewMode: side },
    actions,
    answers: {},
  });
  const getState = () => opened.store.getState();
  return { ...opened, selected: () => getSelectedChartPointIndex(getState()), cycle: () => selectSelectedCycleId(getState()) };
};
const bars = () => screen.getAllByRole('button', { name: / month, / });
const press = (index: number) => fireEvent.press(bars().at(-1 - index)!);

/** To where so many bars lie right of the view. */
const scrollTo = (index: number) => {
  const { width } = StyleSheet.flatten(bars()[0]!.props.style);
  const nativeEvent = { contentOffset: { x: 0, y: 0 }, contentSize: { width: width * index }, layoutMeasurement: { width: 0 } };
  const [chart] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  return fireEvent.scroll(chart!, { nativeEvent });
};

test('a bar is selected until it is pressed again, and again after the selection was reset elsewhere', async () => {
  const { selected, dispatch } = await open();
  await press(3);
  expect(selected()).toBe(3);
  expect(bars().at(-4)).toBeSelected();
  await press(5);
  expect(selected()).toBe(5);
  await press(5);
  expect(selected()).toBe(-1);
  await press(5);
  await dispatch(base.updateWeeklyViewVisualizationMode(false));
  await press(5);
  expect(selected()).toBe(5);
});

test('a scroll clears the selection, tells the cycle that it has come to, and brings the next older ones', async () => {
  const { selected, cycle, asked, dispatch } = await open();
  expect(cycle()).toBe('now');
  expect(asked('GetAggregatesPaginated')).toMatchObject([{ data: { lastCycleReturned: 'before', numberOfCyclesRequested: 2 } }]);
  await press(20);
  await scrollTo(24);
  expect([selected(), cycle()]).toEqual([-1, 'before']);

  await press(28);
  await dispatch(graphs.getAggregatePaginatedSuccess({ isLastPage: true, aggregatesOutputDtos: [page('old', -70, -41)] }));
  expect([selected(), cycle()]).toEqual([28, 'before']);
  await scrollTo(0);
  expect(cycle()).toBe('now');
});

test('only amounts near the view set the scale', async () => {
  const { dispatch } = await open();
  const scale = () => screen.container.queryAll(({ type }) => type === 'RNSVGTSpan').map(({ props }) => props.content);
  const before = scale();
  const days = [...daysOf('old', -80, -41), ...daysOf('old', -90, -81, { spentAmount: 90_000 })];
  await dispatch(
    graphs.getAggregatePaginatedSuccess({ ...answer, aggregatesOutputDtos: [{ cycleId: 'old', dayAggregatesDto: { days } }] }),
  );
  expect(scale()).toEqual(before);
  await scrollTo(60);
  expect(scale()[0]).toBe('100 K');
});

test('older cycles are asked for again when newer ones were read in their place', async () => {
  const { asked, dispatch } = await open();
  await dispatch(graphs.getAggregatePaginatedRequest({ numberOfCyclesRequested: 1 }));
  await dispatch(graphs.getAggregatePaginatedSuccess({ ...answer, aggregatesOutputDtos: [page('now', -10, 19)] }));
  expect(asked('GetAggregatesPaginated').map(({ data }) => data.lastCycleReturned)).toEqual(['before', undefined, 'before']);
});

test('a period that was picked is not left by scrolling', async () => {
  const picked = [
    graphs.setIntervalsDate({ intervalsDate: { startDate: 'first', endDate: 'last' } }),
    graphs.getIntervalAggregatesPaginatedSuccess(page('before', -40, -25)),
  ];
  const { asked } = await open(DetailsViewMode.OUTCOME, [...loaded, ...picked]);
  expect(bars()).toHaveLength(16);
  await scrollTo(9);
  expect(asked('GetAggregatesPaginated')).toEqual([]);
});

test('a screen reader hears day, amount and what is due, but no hidden amount', async () => {
  const { dispatch } = await open();
  expect(bars().at(-1)).toHaveAccessibleName(/^\d+ month, 1,00 DMM.suffixValue, .*oneUpcomingPayment$/);
  await dispatch(UserActions.updatePrivacyMode(true));
  expect(bars().at(-1)).toHaveAccessibleName(/^\d+ month, Valor oculto, /);
});

test('income has nothing due', async () => {
  await open(DetailsViewMode.INCOME);
  expect(bars()[0]).toHaveAccessibleName(/^\d+ month, 0,00 DMM.suffixValue$/);
  expect(screen.queryByRole('button', { name: 'DMM.generalViewDetail.title.payments' })).toBeNull();
});
