import { renderHook } from '@testing-library/react-native';
import { DMMActions } from '#state/actions.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { useGetBudgetStatus } from './useGetBudgetStatus.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));

const current = stateAfter([dashboardLoaded()]);
const closed = stateAfter([DMMActions.base.updateSelectedCycleId({ cycleId: 'before' })], current);

test.each([
  [100, 60, 30, current, 10, 'titleDefault'],
  [100, 60, -50, current, 0, 'titleDefault'],
  [100, 100, 30, current, 0, 'titleDefault'],
  [100, 100, 0, closed, 0, 'titleRemaining'],
  [100, 120, 30, closed, -20, 'titleSurpassed'],
  [100, 60, undefined, current, 60, 'spent'],
  [100, 120, undefined, current, -20, 'titleSurpassed'],
  [100, -20, 0, current, 100, 'titleDefault'],
  [0.3, 0.1 + 0.2, 0, current, 0, 'titleDefault'],
])('of %d, with %d spent and %s to be paid', async (budgetAmount, spentAmount, upcomingAmount, state, value, label) => {
  const figures = { budgetAmount, spentAmount, upcomingAmount };
  const { result } = await renderHook(() => useGetBudgetStatus(figures), { wrapper: inFlow({ state }) });
  expect(result.current.getBudgetStatusValue()).toBeCloseTo(value);
  expect(result.current.getBudgetStatusLabel()).toBe(label);
});
