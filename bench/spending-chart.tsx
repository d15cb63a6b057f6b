import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { StandInNavigation } from '@vantor/core/navigation';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import type { ReactElement } from 'react';
import { createRoot } from 'react-dom/client';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DailyBarChart } from '../packages/dmm/charts/DailyBarChart.tsx';
import { DetailsViewMode } from '../packages/dmm/enums/DetailsViewMode.ts';
import { DMMPaths } from '../packages/dmm/navigation/DMMPaths.ts';
import { DMMActions } from '../packages/dmm/state/actions.ts';
import { DMMReducer } from '../packages/dmm/state/reducer.ts';
import { aCycle, dashboardLoaded } from '../packages/dmm/testing/stateAfter.ts';
import { PageInModule } from './InModule.tsx';
import type { Benchmark, Run } from './types.ts';

const CYCLES = 24;
const DAYS = 30;
const DAY = 86_400_000;
const today = Math.floor(Date.now() / DAY) * DAY;
const list = <T,>(length: number, make: (index: number) => T): T[] => Array.from({ length }, (_, index) => make(index));

const [currentCycle, ...previousCycles] = list(CYCLES, (index) => aCycle(`cycle ${index}`));
const dayBefore = (count: number, cycleId: string) => ({
  cycleId,
  date: new Date(today - count * DAY).toISOString(),
  spentAmount: (count * 37) % 400,
  upcomingAmount: count % 5 === 0 ? 60 : 0,
});
const aggregatesOutputDtos = [currentCycle!, ...previousCycles].map(({ cycleId }, cycle) => ({
  cycleId,
  dayAggregatesDto: { days: list(DAYS, (day) => dayBefore(cycle * DAYS + day, cycleId)) },
}));

const createLoadedStore = () => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  store.dispatch(dashboardLoaded({ contextCycles: { currentCycle: currentCycle!, previousCycles } }));
  store.dispatch(DMMActions.graphs.getAggregatePaginatedSuccess({ aggregatesOutputDtos, isLastPage: true }));
  return store;
};

const route = { key: 'details', name: DMMPaths.DMM_DETAILS_VIEW, params: { detailsViewMode: DetailsViewMode.OUTCOME } };
const ChartPage = () => (
  <StandInNavigation route={route}>
    <DailyBarChart />
  </StandInNavigation>
);
const SpendingChart = () => <PageInModule store={createLoadedStore()} page={ChartPage} />;

const BareList = () => (
  <ScrollView horizontal>
    {list(CYCLES * DAYS, (index) => (
      <View key={index} style={[styles.box, { height: (index * 37) % 160 }]} />
    ))}
  </ScrollView>
);

/** The bars have grown by then. */
const SETTLED = 500;
const FRAMES = 120;
/** Points between two frames: a swift swipe. */
const STEP = 60;
const nextFrame = () => new Promise(requestAnimationFrame);

const findScroller = async (page: HTMLElement): Promise<Element> => {
  await nextFrame();
  return [...page.querySelectorAll('*')].find((element) => element.scrollWidth > 10 * element.clientWidth) ?? findScroller(page);
};

type Measure = (page: HTMLElement, scroller: Element) => Promise<number>;

/** To and fro between the ends; takes longer by each frame that is lost. */
const scroll: Measure = async (_page, scroller) => {
  let step = -STEP;
  await nextFrame();
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame += 1) {
    const before = scroller.scrollLeft;
    scroller.scrollLeft += step;
    if (scroller.scrollLeft === before) step = -step;
    await nextFrame();
  }
  return performance.now() - start;
};

const TAPS = 20;
/** A tap in each frame on another bar; takes longer by each frame that is lost. */
const tap: Measure = async (page) => {
  const bars = [...page.querySelectorAll<HTMLElement>('[role="button"][aria-label]')].slice(-TAPS);
  await nextFrame();
  const start = performance.now();
  for (let index = 0; index < TAPS; index += 1) {
    bars[index]?.click();
    await nextFrame();
  }
  return performance.now() - start;
};

const onPage =
  (Tree: () => ReactElement, measure: Measure): Run =>
  async () => {
    const page = document.body.appendChild(document.createElement('div'));
    page.style.cssText = 'display: flex; width: 358px; height: 300px';
    const root = createRoot(page);
    root.render(<Tree />);
    const scroller = await findScroller(page);
    await new Promise((resolve) => setTimeout(resolve, SETTLED));
    const time = await measure(page, scroller);
    root.unmount();
    page.remove();
    return time;
  };

export const benchmarks: Benchmark[] = [
  {
    title: `${FRAMES} frames of scrolling a chart of 24 cycles (as a bare list of boxes)`,
    subject: onPage(SpendingChart, scroll),
    baseline: onPage(BareList, scroll),
    atMost: 1.05,
  },
  {
    title: `${TAPS} bars selected, one in each frame (as frames without a tap)`,
    subject: onPage(SpendingChart, tap),
    baseline: onPage(BareList, tap),
    atMost: 1.05,
  },
];

const styles = StyleSheet.create({ box: { width: 24, marginHorizontal: 9, backgroundColor: '#2E3641' } });
