import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DrawerHandle } from '@vantor/core/screen-kit';
import { settle } from '@vantor/core/testing';
import { useRef } from 'react';
import { Text } from 'react-native';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';
import type { DmmBudget } from '#state/budgets/types.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import type { RetryToastOptions } from '#toasts/useRetryToast.ts';
import { DeleteBudgetDrawer } from './DeleteBudgetDrawer.tsx';
import { EditBudgetsPage } from './EditBudgetsPage.tsx';
import { EditGeneralBudgetDrawers } from './EditGeneralBudgetDrawers.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));
const mockToast = jest.fn<void, [RetryToastOptions]>();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockToast }) }));
const mockLog = jest.fn<void, [string]>();
jest.mock('../../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: async (_name: string, event: string) => mockLog(event) },
}));
beforeEach(() => {
  jest.spyOn(console, 'log').mockReturnValue();
  mockLog.mockClear();
});

const AMOUNT = 'DMM.budgets.createOverallBudget.input.title';
const CONFIRM = 'DMM.budgets.createBudgetByCategory.confirm';
const CONFIRM_AMOUNT = 'DMM.budgets.editBudget.confirm';
const EDIT_AMOUNT = 'DMM.budgets.editBudget.titleGeneral';
const FROM_NOW = 'DMM.budgets.editBudgetDrawer.primaryButton';
const FOR_ALL = 'DMM.budgets.editBudgetDrawer.secondaryButton';
const INCREASE = 'DMM.budgets.allocateBudgetDrawer.primaryButton';

const accepted = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });
const refused = () => ({ data: {}, metadata: { success: false } });
const restaurants = { id: '10', name: 'Restaurantes', categoryDesign: CategoryDesign.Home };
const customer = dashboardLoaded({ categoryDefinitions: { categoryDefinitions: [restaurants] } });
const dinners = { categoryId: '10', amount: 300 };
const both: DmmBudget = { cycleId: 'now', generalBudget: 500, categoryBudgets: [dinners] };

/** Has the drawers of the budget's page. */
const BudgetPage = () => {
  const editDrawer = useRef<DrawerHandle>(null);
  const deleteDrawer = useRef<DrawerHandle>(null);
  return (
    <>
      <Text onPress={() => editDrawer.current?.show()}>edit</Text>
      <Text onPress={() => deleteDrawer.current?.show()}>delete</Text>
      <EditGeneralBudgetDrawers drawerRef={editDrawer} />
      <DeleteBudgetDrawer drawerRef={deleteDrawer} />
    </>
  );
};

const pages = { [DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY]: EditBudgetsPage, [DMMPaths.DMM_BUDGET_DETAIL]: BudgetPage };
const open = async (route: keyof typeof pages, budget: DmmBudget, answer: () => object = accepted) => {
  const page = await openPage({
    route,
    component: pages[route],
    actions: [customer, DMMActions.budgets.getBudgetSuccess({ currentBudget: budget, budgets: [budget] })],
    answers: { UpdateBudget: answer, DeleteBudget: answer },
  });
  const sent = () => page.asked('UpdateBudget').map(({ data }) => data);
  return { ...page, sent };
};
const openEditing = (budget: DmmBudget, answer?: () => object) => open(DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY, budget, answer);
const openBudget = (answer?: () => object) => open(DMMPaths.DMM_BUDGET_DETAIL, both, answer);

const wait = () => act(async () => settle(50));
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
const enterAmount = async (text: string) => {
  await press(EDIT_AMOUNT);
  await type(AMOUNT, text);
  await press(CONFIRM_AMOUNT);
};

test('only what differs from the stored budgets can be confirmed', async () => {
  await openEditing(both);
  const confirm = () => screen.getByRole('button', { name: CONFIRM });
  expect(confirm()).toBeDisabled();
  await type('Restaurantes', '400');
  expect(confirm()).toBeEnabled();
  await type('Restaurantes', '300');
  expect(confirm()).toBeDisabled();
  await enterAmount('700');
  expect(confirm()).toBeEnabled();
});

test.each([
  ['within the overall budget', both, '', '400', FROM_NOW, 500],
  ['above it', both, '', '600', INCREASE, 600],
  ['within the one just entered', both, '700', '600', FOR_ALL, 700],
  ['above the one just entered', both, '400', '450,5', INCREASE, 450.5],
  ['without one', { ...both, generalBudget: 0 }, '', '400', FROM_NOW, undefined],
])('categories %s', async (_, budget, entered, typed, answer, budgetAmount) => {
  const { sent, navigate } = await openEditing(budget);
  if (entered) await enterAmount(entered);
  await type('Restaurantes', typed);
  await press(CONFIRM);
  await press(answer);
  const budgetCategory = [{ categoryId: '10', amount: Number(typed.replace(',', '.')) }];
  expect(sent()).toMatchObject([{ isToApplyToAllCycles: answer !== FROM_NOW, budgetCategory }]);
  expect(sent()[0]?.budgetAmount).toBe(budgetAmount);
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_BUDGET_DETAIL, {}]]);
});

test('the last category budget can be taken away', async () => {
  const { sent } = await openEditing(both);
  await type('Restaurantes', '');
  await press(CONFIRM);
  await press(FROM_NOW);
  expect(sent()).toMatchObject([{ budgetAmount: 500, budgetCategory: [] }]);
});

test('a refused change goes back, and is sent again as it was', async () => {
  const { sent, store, navigate } = await openEditing(both, refused);
  await enterAmount('700');
  await press(CONFIRM);
  await press(FOR_ALL);
  expect(getGeneralBudget(store.getState())).toBe(500);
  expect(screen.getByRole('button', { name: CONFIRM })).toBeEnabled();
  await act(async () => mockToast.mock.lastCall?.[0].onRetry?.());
  await wait();
  const request = { budgetAmount: 700, isToApplyToAllCycles: true, budgetCategory: [dinners] };
  expect(sent()).toMatchObject([request, request]);
  expect(mockToast.mock.calls.map(([{ showButton }]) => showButton)).toEqual([true, false]);
  expect(mockLog.mock.calls.filter(([event]) => event.includes('editar_em_todo_o_historico'))).toHaveLength(2);
  expect(navigate).not.toHaveBeenCalled();
});

test("another overall amount shows before the service answers, and leaves the categories' budgets alone", async () => {
  const shown: unknown[] = [];
  const { sent, store } = await openBudget(() => {
    shown.push(getGeneralBudget(store.getState()), getCurrentCategoryBudgets(store.getState()));
    return accepted();
  });
  await fireEvent.press(screen.getByText('edit'));
  await type(AMOUNT, '650');
  await press(CONFIRM_AMOUNT);
  await press(FOR_ALL);
  expect(shown).toEqual([650, [dinners]]);
  expect(sent()).toMatchObject([{ budgetAmount: 650, isToApplyToAllCycles: true, budgetCategory: [dinners] }]);
});

test.each([
  ['accepted, leaves its page', accepted, 1],
  ['refused, stays', refused, 0],
])('a deletion that is %s', async (_, answer, times) => {
  const { asked, dmm, goBack } = await openBudget(answer);
  await fireEvent.press(screen.getByText('delete'));
  await press('DMM.budgets.deleteBudgetDrawer.secondaryButton');
  expect(asked('DeleteBudget').map(({ data }) => data)).toMatchObject([{ isToApplyToAllCycles: true }]);
  expect(goBack).toHaveBeenCalledTimes(times);
  expect(dmm().toasts.globalToastInfo).toHaveLength(times);
});
