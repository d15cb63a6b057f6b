import { act } from '@testing-library/react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { useUpdateBudget } from './edit/useUpdateBudget.ts';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => jest.useRealTimers());

const budgetsOf = (now: number, before?: number) => {
  const [currentBudget, ...others] = [now, before].flatMap((generalBudget, index) =>
    generalBudget ? { cycleId: ['now', 'before'][index]!, generalBudget, categoryBudgets: [] } : [],
  );
  return { currentBudget, budgets: [currentBudget!, ...others] };
};

test.each([
  ['made', 500, 700, ['Done']],
  ['not made', 500, 500, []],
  ['made where there was none', undefined, 700, ['Done']],
  ['not made where there was none', undefined, undefined, []],
])('a budget that only the current cycle had goes to all of them, and the answer is lost: %s', async (_, former, after, toasts) => {
  let budget: ReturnType<typeof useUpdateBudget> | undefined;
  const Page = () => {
    budget = useUpdateBudget();
    return null;
  };
  const { dmm } = await openPage({
    route: DMMPaths.DMM_BUDGET_DETAIL,
    component: Page,
    actions: [dashboardLoaded(), DMMActions.budgets.getBudgetSuccess(budgetsOf(700, former))],
    answers: { UpdateBudget: () => undefined as never, GetBudget: () => ({ data: { payload: budgetsOf(700, after) } }) },
  });
  await act(async () => void budget?.updateBudget({ budgetAmount: 700, isToApplyToAllCycles: true, report: () => undefined }));
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(dmm().toasts.globalToastInfo.map(({ status }) => status)).toEqual(toasts);
});
