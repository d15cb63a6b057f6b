import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Answers, settle } from '@vantor/core/testing';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { mockedMonths } from '#service/mockedAnswers.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';
import type { DmmBudget } from '#state/budgets/types.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { CreateBudgetByCategoryPage } from './CreateBudgetByCategoryPage.tsx';
import { CreateGeneralBudgetPage } from './CreateGeneralBudgetPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));

const { getBudgetSuccess } = DMMActions.budgets;
const CREATE = 'DMM.budgets.createOverallBudget.create';
const CONFIRM = 'DMM.budgets.createBudgetByCategory.confirm';
const AMOUNT = 'DMM.budgets.createOverallBudget.input.title';
const accepted = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });
const refused = () => ({ data: {}, metadata: { success: false } });
const restaurants = { id: '10', name: 'Restaurantes', categoryDesign: CategoryDesign.Home };
const customer = dashboardLoaded({ categoryDefinitions: { categoryDefinitions: [restaurants] } });
const stored = (...budgets: DmmBudget[]) => getBudgetSuccess({ currentBudget: budgets.find(({ cycleId }) => cycleId === 'now'), budgets });

const pages = {
  [DMMPaths.DMM_CREATE_GENERAL_BUDGET]: CreateGeneralBudgetPage,
  [DMMPaths.DMM_CREATE_BUDGET_BY_CATEGORY]: CreateBudgetByCategoryPage,
};
const open = (route: keyof typeof pages, budgets: DmmBudget[], answer: () => object = accepted, answers: Answers = {}) =>
  openPage({ route, component: pages[route], actions: [customer, stored(...budgets)], answers: { CreateBudget: answer, ...answers } });
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = () => act(async () => settle(50));

const groceries = { categoryId: '9', amount: 200 };

test.each([
  ['the first one for all cycles', [], { budgetAmount: 812.35, isToApplyToAllCycles: true }],
  [
    'with the budgets that categories have',
    [{ cycleId: 'now', categoryBudgets: [{ ...groceries, isActive: true }] }],
    { budgetAmount: 812.35, isToApplyToAllCycles: false, budgetCategory: [groceries] },
  ],
])('an overall budget is created once, %s', async (_, budgets, request) => {
  const { asked, store, dmm, openAboveDashboard } = await open(DMMPaths.DMM_CREATE_GENERAL_BUDGET, budgets);
  expect(screen.getByRole('button', { name: CREATE })).toBeDisabled();
  await type(AMOUNT, '812,35');
  await press(CREATE);
  await press(CREATE);
  await wait();
  expect(asked('CreateBudget').map(({ data }) => data)).toEqual([expect.objectContaining(request)]);
  expect(openAboveDashboard.mock.calls).toEqual([[DMMPaths.DMM_BUDGET_DETAIL, {}]]);
  expect(getGeneralBudget(store.getState())).toBe(812.35);
  expect(dmm().toasts.globalToastInfo).toHaveLength(1);
});

test('the average is taken as it is shown, in cents', async () => {
  const { asked, dispatch } = await open(DMMPaths.DMM_CREATE_GENERAL_BUDGET, []);
  const twelveMonthsGraph = {
    ...mockedMonths.twelveMonthsGraph,
    monthsGraphAggregate: { spentAmount: 0, currency: 'EUR', average: 812.345 },
  };
  await dispatch(DMMActions.graphs.getMultipleCyclesAggregateSuccess({ ...mockedMonths, twelveMonthsGraph }));
  await fireEvent.press(screen.getByText('DMM.budgets.createOverallBudget.input.useAverage'));
  await press(CREATE);
  await wait();
  expect(asked('CreateBudget')[0]?.data.budgetAmount).toBe(812.35);
});

test('a refused creation keeps the amount', async () => {
  const { dmm, openAboveDashboard } = await open(DMMPaths.DMM_CREATE_GENERAL_BUDGET, [], refused);
  await type(AMOUNT, '500');
  await press(CREATE);
  await wait();
  expect(openAboveDashboard).not.toHaveBeenCalled();
  expect(dmm().toasts.globalToastInfo).toEqual([]);
  expect(screen.getByLabelText(AMOUNT).props.value).toBe('500');
});

test('a budget that the service can’t make shows until then', async () => {
  const status = () => ({ data: { payload: { correlationIds: [{ correlationId: 'command', status: 'Error' }] } } });
  const { asked, store, dispatch } = await open(DMMPaths.DMM_CREATE_GENERAL_BUDGET, [], accepted, { GetCommandStageStatus: status });
  await type(AMOUNT, '500');
  await press(CREATE);
  await wait();
  expect(asked('GetBudget')).toHaveLength(1);
  await dispatch(stored());
  expect(getGeneralBudget(store.getState())).toBeUndefined();
});

test('an answer that comes after the page was left moves no other page', async () => {
  let answer: ((reply: object) => void) | undefined;
  const late = () => new Promise<object>((resolve) => (answer = resolve));
  const { unmount, dmm, openAboveDashboard } = await open(DMMPaths.DMM_CREATE_GENERAL_BUDGET, [], late);
  await type(AMOUNT, '500');
  await press(CREATE);
  await wait();
  await unmount();
  answer?.(accepted());
  await wait();
  expect(openAboveDashboard).not.toHaveBeenCalled();
  expect(dmm().toasts.globalToastInfo).toHaveLength(1);
});

test('budgets that come while the customer types join what was typed', async () => {
  const { asked, store, dispatch } = await open(DMMPaths.DMM_CREATE_BUDGET_BY_CATEGORY, []);
  await type('Restaurantes', '1');
  await type('Restaurantes', '');
  expect(screen.getByRole('button', { name: CONFIRM })).toBeDisabled();
  await type('Restaurantes', '1234,5');
  await dispatch(stored({ cycleId: 'now', generalBudget: 900, categoryBudgets: [groceries] }));
  await press(CONFIRM);
  await wait();
  const budgetCategory = [groceries, { categoryId: '10', amount: 1234.5 }];
  expect(asked('CreateBudget').map(({ data }) => data)).toEqual([expect.objectContaining({ budgetAmount: 900, budgetCategory })]);
  expect(getCurrentCategoryBudgets(store.getState())).toEqual(budgetCategory);
});
