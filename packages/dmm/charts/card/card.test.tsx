import type { UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import type { ComponentType } from 'react';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { daysOf } from '#testing/aggregates.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { GraphInfoDetailsViewWrapper } from './GraphInfoDetailsViewWrapper.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string) => (key.includes('dateFriendlyNames') ? Array.from({ length: 12 }, () => 'month') : key) }),
}));

const { base, graphs } = DMMActions;
const { DAILY, MONTHS6, MONTHS12 } = VisualizationMode;
const week = { startDate: '2024-04-01', endDate: '2024-04-07', impactedCycles: [{ cycleId: 'now' }] };
const cycle = { cycleId: 'now', dayAggregatesDto: { days: daysOf('now', -9, 20) }, weekAggregatesDto: { weeks: [week] } };
const page = { isLastPage: true, aggregatesOutputDtos: [cycle] };
const loaded = [
  dashboardLoaded(),
  graphs.getAggregatePaginatedSuccess(page),
  graphs.getDaysAggregateByCategoryPaginatedRequest({ categoryId: '9' }),
  graphs.getDaysAggregateByCategoryPaginatedSuccess({ categoryId: '9', response: page }),
];

const CategoryCard = () => <GraphInfoDetailsViewWrapper categoryId="9" />;
const open = async (actions: UnknownAction[] = [], component: ComponentType = GraphInfoDetailsViewWrapper) => {
  const opened = await openPage({
    route: DMMPaths.DMM_DETAILS_VIEW,
    component,
    params: { detailsViewMode: DetailsViewMode.OUTCOME },
    actions: [...loaded, ...actions],
  });
  return { ...opened, period: () => opened.dmm().base.graphTimeOptionSelected };
};
const tab = (name: string) => screen.getByRole('tab', { name: new RegExp(`timeOptions.${name}$`) });
const hasWeeks = () => screen.queryByRole('switch') !== null;
const hasCalendar = () => screen.queryByRole('button', { name: 'DMM.shared.graph.calendar.title' }) !== null;

test('months have no weeks, and a month begins with its newest days again', async () => {
  const { period, dispatch, dmm } = await open();
  await fireEvent.press(screen.getByRole('switch'));
  expect(period().isWeeklyView).toBe(true);
  await dispatch(base.updateDetailsGraphSelectedCycleId('before'));

  await fireEvent.press(tab('months6'));
  expect(period()).toMatchObject({ detailsView: MONTHS6, isWeeklyView: false });
  expect(tab('months6')).toBeSelected();
  expect(hasWeeks()).toBe(false);

  await fireEvent.press(tab('daily'));
  expect(period().detailsView).toBe(DAILY);
  expect(dmm().base.detailsGraphSelectedCycleId).toBe('');
});

test('a category has a period of its own', async () => {
  const { period } = await open([], CategoryCard);
  await fireEvent.press(tab('months12'));
  expect(period()).toMatchObject({ categoryDetail: MONTHS12, detailsView: DAILY });
});

test('months stay chosen while they fail and are tried again', async () => {
  const { period, dispatch } = await open();
  await fireEvent.press(tab('months6'));
  await dispatch(graphs.getMultipleCyclesAggregateFailure());
  await fireEvent.press(screen.getByText('DMM.dashboard.detailsView.graph.tryAgain'));
  expect(period().detailsView).toBe(MONTHS6);
  expect(tab('months6')).toBeSelected();
});

test('days that were picked elsewhere take the place of months', async () => {
  const { period, dispatch } = await open();
  await fireEvent.press(tab('months6'));
  await dispatch(
    graphs.setIntervalsDate({ intervalsDate: { startDate: '2024-03-10T00:00:00.000Z', endDate: '2024-03-12T00:00:00.000Z' } }),
  );
  expect(period().detailsView).toBe(DAILY);
  expect(screen.queryAllByRole('tab')).toEqual([]);
  await fireEvent.press(screen.getByRole('button', { name: /10 .* - 12 / }));
  expect(tab('daily')).toBeSelected();
});

test('without the operation there are neither periods to choose nor weeks', async () => {
  const { dispatch } = await open();
  expect([hasCalendar(), hasWeeks()]).toEqual([true, true]);
  await dispatch(UserActions.updateUserInfo({ profileExcludedOperations: [ExcludedOperationsEnum.DMM_V2_PERSONALIZED_PERIOD] }));
  expect([hasCalendar(), hasWeeks()]).toEqual([false, false]);
});
