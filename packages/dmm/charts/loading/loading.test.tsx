import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { Text } from 'react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { GraphErrorContent } from './GraphErrorContent.tsx';
import { useGraphDataLoader } from './useGraphDataLoader.ts';
import { useGraphInfoDetails } from './useGraphInfoDetails.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));

const Card = () => {
  const { handleConfirm } = useGraphInfoDetails();
  const state = useGraphDataLoader();
  return (
    <GraphErrorContent {...state}>
      <Text onPress={() => handleConfirm('2024-01-01', '2024-01-09')}>{state.isLoading ? 'waiting' : 'chart'}</Text>
    </GraphErrorContent>
  );
};

const cycles = { aggregatesOutputDtos: [{ cycleId: 'now' }], isLastPage: true, lastCycleReturned: 'now' };
const open = (answers: Parameters<typeof openPage>[0]['answers'], brand = inAurelle) =>
  openPage({ route: DMMPaths.DMM_DETAILS_VIEW, component: Card, actions: [dashboardLoaded()], answers, brand });
const pass = () => act(() => settle(50));

test.each([
  ['first', inAurelle, 'tryAgain', 'tryAgainLater'],
  ['second', inSolenne, 'recharge', 'tryAgain'],
])('a chart that can’t be read is tried once more in the %s brand', async (_, brand, again, later) => {
  const { asked } = await open({ GetAggregatesPaginated: () => Promise.reject('Down') }, brand);
  await pass();
  expect(screen.getByText('notFound')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText(again));
  await pass();
  expect(screen.getByText(later)).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  expect(asked('GetAggregatesPaginated')).toHaveLength(2);
});

test('a period that fails is asked for again as it was picked, and what was there before comes back without it', async () => {
  let isDown = true;
  const { asked, dispatch } = await open({
    GetAggregatesPaginated: () => ({ data: cycles }),
    GetIntervalAggregatePaginated: () => (isDown ? Promise.reject('Down') : { data: { dayAggregatesDto: { days: [] } } }),
  });
  await pass();
  await fireEvent.press(screen.getByText('chart'));
  await pass();
  expect(screen.getByText('notFound')).toBeOnTheScreen();
  await dispatch(DMMActions.graphs.getIntervalAggregatesPaginatedClear());
  expect(screen.getByText('chart')).toBeOnTheScreen();

  await fireEvent.press(screen.getByText('chart'));
  await pass();
  isDown = false;
  await fireEvent.press(screen.getByText('tryAgain'));
  await pass();
  expect(screen.getByText('chart')).toBeOnTheScreen();
  const [, , last] = asked('GetIntervalAggregatePaginated');
  expect(last?.data).toMatchObject({ startDate: '2024-01-01', endDate: '2024-01-09' });
});
