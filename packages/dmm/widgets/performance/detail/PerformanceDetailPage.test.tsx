import { screen } from '@testing-library/react-native';
import { range } from 'es-toolkit';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { PerformanceDetailPage } from './PerformanceDetailPage.tsx';
import { toDomain } from './toDomain.ts';

jest.mock('react-i18next', () => {
  const months = Array.from({ length: 12 }, (_, index) => `month ${index + 1}`);
  const t = (key: string, { returnObjects, ...values }: Record<string, unknown> = {}) =>
    returnObjects ? months : [key.split('.').at(-1), ...Object.values(values)].join(' ');
  return { useTranslation: () => ({ t }) };
});

const pointsWithToday = (today: number) => range(5).map((day) => ({ mark: day === today, averageAmount: day, spentAmount: day }));

test.each([
  ['first', 0, -2, 4],
  ['second', 1, -1, 4],
  ['in the middle', 2, 0, 4],
  ['last but one', 3, 0, 5],
  ['last', 4, 0, 6],
])('today, when it comes %s, has room for its label', (_, today, xMinValue, xMaxValue) => {
  expect(toDomain(pointsWithToday(today))).toEqual({ xMinValue, xMaxValue });
});

test.each([
  [-12.5, 'below 12,50 suffixValue'],
  [12.5, 'above 12,50 suffixValue'],
  [0.001, 'same 0,00 suffixValue'],
])('a difference of %d is told without its sign, for the current cycle alone', async (differenceAmount, notice) => {
  const performance = { averageAmount: 90, cumulativeAverageAmount: 60, cumulativeSpentAmount: -50, points: pointsWithToday(2) };
  const { dispatch } = await openPage({
    route: DMMPaths.DMM_PERFORMANCE_DETAIL,
    component: PerformanceDetailPage,
    actions: [
      dashboardLoaded(),
      DMMActions.base.updateSelectedCycleId({ cycleId: 'before' }),
      DMMActions.base.fetchPerformanceSuccess({ payload: { ...performance, differenceAmount } }),
    ],
  });
  expect(screen.getByText(notice)).toBeOnTheScreen();
  expect(screen.getByText('Month 3')).toBeOnTheScreen();
  expect(screen.getByLabelText('-50,00 suffixValue')).toBeOnTheScreen();

  await dispatch(dashboardLoaded({ contextCycles: { currentCycle: aCycle('next'), previousCycles: [aCycle('now')] } }));
  expect(screen.queryByText(/suffixValue/)).toBeNull();
});
