import { fireEvent, screen } from '@testing-library/react-native';
import { ErrorHub } from '@vantor/core/errors';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import type { ComponentType } from 'react';
import * as v from 'valibot';
import type { NestraParamList, NestraRoute } from '#routes/NestraParamList.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { initReply, vault } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { AddMoneyAmountPage } from './add/AddMoneyAmountPage.tsx';
import { WithdrawMoneyAccountPage } from './withdraw/WithdrawMoneyAccountPage.tsx';
import { WithdrawMoneyAmountPage } from './withdraw/WithdrawMoneyAmountPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const account = { id: 1, name: 'Main', balance: 60, availableBalance: 50 };
/** It has the account's id. */
const box = { id: 1, customName: 'Box', type: 'GenericVault', balance: 20 };
const InitTransferContext = () => ({ data: { accounts: [account], vaults: [box] } });
const TransferAmountSuggestions = () => ({ data: { transferAmountSuggestions: [10, 20] } });
const deposit = (amount: number, id = 5, commissions = 0) => ({
  data: { information: { amount, commissions, isAccountingTransfer: true, creditVault: { id } } },
});
const withdrawal = (amount: number, id = 5) => ({ data: { information: { amount, isAccountingTransfer: true, debitVault: { id } } } });

interface Opened<Route extends NestraRoute> {
  route?: Route;
  component?: ComponentType;
  params?: NestraParamList[Route];
  answers?: Answers;
}
const open = async <Route extends NestraRoute>({ answers, component = AddMoneyAmountPage, ...page }: Opened<Route>) => {
  const opened = await openVault({
    route: Paths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT,
    component,
    ...page,
    answers: { InitTransferContext, TransferAmountSuggestions, ...answers },
  });
  await pass(500);
  return opened;
};
const type = (amount: string) => fireEvent.changeText(screen.getByTestId(/input$/), amount);
const button = () => screen.getByTestId(/continue$|confirm$/);
const press = async (target = button()) => {
  await fireEvent.press(target);
  await pass(1000);
};
const asksForFunds = () => screen.queryByText('nestra.insufficientFunds') !== null;

test('the amount, its source and what the service says of them go on to the confirmation', async () => {
  const { navigate, asked } = await open({ answers: { ExecuteTransferSimulation: () => deposit(12.5) } });
  expect(asked('InitTransferContext').map(({ data }) => data)).toMatchObject([{ accountId: 1, vaultId: 5, operation: 'Deposit' }]);
  await type('12,5');
  await press();
  expect(asked('ExecuteTransferSimulation').map(({ data }) => data)).toMatchObject([{ accountId: 1, amount: 12.5 }]);
  expect(navigate.mock.calls).toMatchObject([
    [
      Paths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION,
      { source: { isAccount: true, id: 1 }, destination: { id: 5 }, transferSimulationInformation: { amount: 12.5 } },
    ],
  ]);
});

test('money comes from what was chosen, also when an account’s balance is read anew', async () => {
  const { dispatch, navigate } = await open({ answers: { ExecuteTransferSimulation: () => deposit(10) } });
  await press(screen.getAllByText('Main')[0]);
  await press(screen.getAllByText('Box').at(-1));
  const accountsInformation = [{ account: { id: 1, balance: 55 } }];
  await dispatch(NestraActions.getBalancesSuccess(v.parse(initReply, { accountsInformation })));
  await type('10');
  await press();
  expect(navigate.mock.calls[0]?.[1]).toMatchObject({ source: { isAccount: false, name: 'Box' } });
});

test.each([
  ['of another amount', () => deposit(500)],
  ['of another vault', () => deposit(10, 6)],
  ['of a withdrawal', () => withdrawal(10)],
  ['that failed', () => Promise.reject('Down')],
])('a simulation %s is told, leads nowhere and can be tried again', async (_, wrong) => {
  const simulations = [wrong, () => deposit(10)];
  const GetVaultList = () => new Promise<object>(() => {});
  const { navigate } = await open({ answers: { ExecuteTransferSimulation: () => simulations.shift()?.() ?? {}, GetVaultList } });
  await type('10');
  await press();
  expect(navigate).not.toHaveBeenCalled();
  expect([ErrorHub.getTopicValue('error') !== undefined, ErrorHub.getTopicValue('fatal')]).toEqual([true, undefined]);
  await press();
  expect(navigate).toHaveBeenCalledTimes(1);
});

const refuse = () => Promise.reject('UnknownVault');

test.each(['InitTransferContext', 'ExecuteTransferSimulation'])(
  'who moves money of a vault that was closed on another device is told so by %s, on the dashboard',
  async (operation) => {
    const { openAlone, goBack } = await open({
      route: Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT,
      component: WithdrawMoneyAccountPage,
      params: { withdrawMoney: 7 },
      answers: { [operation]: refuse, GetVaultList: () => ({ data: [] }) },
    });
    await press();
    expect([openAlone.mock.calls, goBack.mock.calls]).toEqual([[[Paths.NESTRA_DASHBOARD, undefined]], []]);
    expect(ErrorHub.getTopicValue('error')).toMatchObject({ message: undefined });
  },
);

test('a vault that was to give the money, and was closed on another device, isn’t offered any more', async () => {
  const source = { ...box, id: 6 };
  const { dispatch, openAlone } = await open({
    answers: {
      InitTransferContext: () => ({ data: { accounts: [account], vaults: [source] } }),
      ExecuteTransferSimulation: refuse,
      GetVaultList: ({ data }) => ({ data: data['vaultId'] === 5 ? [{ id: 5 }] : [] }),
    },
  });
  await dispatch(NestraActions.updateVaultDetails({ accountId: 1, vault: v.parse(vault, source) }));
  await press(screen.getAllByText('Main')[0]);
  await press(screen.getAllByText('Box').at(-1));
  await type('10');
  await press();
  expect([screen.queryAllByText('Box'), openAlone.mock.calls]).toEqual([[], []]);
  expect(ErrorHub.getTopicValue('error')).toMatchObject({ message: undefined });
});

test('while the service is asked, the amount is out of reach for readers, too', async () => {
  await open({ params: { amount: 20 }, answers: { ExecuteTransferSimulation: () => new Promise(() => {}) } });
  expect(screen.getByTestId(/chip-0$/)).toBeVisible();
  await press();
  expect(screen.queryByTestId(/chip-0$/, { includeHiddenElements: false })).toBeNull();
});

test('a simulation that comes after its page was left leads nowhere', async () => {
  const first = await open({ answers: { ExecuteTransferSimulation: () => sleep(3000).then(() => deposit(10)) } });
  await type('10');
  await press();
  await first.unmount();
  await pass(4000);
  expect(first.navigate).not.toHaveBeenCalled();
});

test.each<[string, string, boolean, boolean]>([
  ['nothing', '0', false, false],
  ['all that an account has', '50', true, false],
  ['more than that', '50,01', true, true],
])('%s can be moved', async (_, amount, isAllowed, isAsked) => {
  const { asked } = await open({ answers: { ExecuteTransferSimulation: () => deposit(Number(amount.replace(',', '.'))) } });
  await type(amount);
  expect(screen.queryByText('nestra.operations.inputError') !== null).toBe(isAsked);
  await press();
  expect(asksForFunds()).toBe(isAsked);
  if (isAsked) await press(screen.getByText('shared.modal.exit.confirmButton'));
  expect(asked('ExecuteTransferSimulation')).toHaveLength(isAllowed ? 1 : 0);
});

test.each([
  ['49,50', false],
  ['49,51', true],
])('%s with costs of 0.50 from an account that has 50 needs a question: %s', async (amount, isAsked) => {
  const { navigate } = await open({
    answers: { ExecuteTransferSimulation: () => deposit(Number(amount.replace(',', '.')), 5, 0.5) },
  });
  await type(amount);
  await press();
  expect([asksForFunds(), navigate.mock.calls.length]).toEqual([isAsked, isAsked ? 0 : 1]);
  if (isAsked) await press(screen.getByText('shared.modal.exit.confirmButton'));
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('an account whose balance can’t be read pays without a question', async () => {
  const unread = { ...account, balance: 'many', availableBalance: 'many' };
  const { navigate } = await open({
    answers: { InitTransferContext: () => ({ data: { accounts: [unread], vaults: [] } }), ExecuteTransferSimulation: () => deposit(10) },
  });
  await type('10');
  await press();
  expect([asksForFunds(), navigate.mock.calls.length]).toEqual([false, 1]);
});

test('a proposed amount can go on at once, and a chip changes it', async () => {
  const { asked } = await open({ params: { amount: 20.004 }, answers: { ExecuteTransferSimulation: () => deposit(10) } });
  const shown = () => screen.getByTestId(/input$/).props.value as string;
  expect(shown()).toBe('20');
  await press(screen.getByTestId(/chip-0$/));
  expect(shown()).toBe('10');
  await press(screen.getByTestId(/chip-0$/));
  expect(shown()).toBe('10');
  await press();
  expect(asked('ExecuteTransferSimulation')[0]?.data).toMatchObject({ amount: 10 });
});

test('without a context the page closes', async () => {
  const { goBack } = await open({
    answers: { InitTransferContext: () => Promise.reject('Down'), GetVaultList: () => ({ data: [{ id: 5 }] }) },
  });
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a vault gives what it has, and no more', async () => {
  const { navigate } = await open({ route: Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT, component: WithdrawMoneyAmountPage });
  for (const amount of ['100,01', '100']) {
    await type(amount);
    await press();
  }
  expect(navigate.mock.calls).toEqual([[Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT, { withdrawMoney: 100 }]]);
});

test('the vaults’ own account is proposed, wherever it stands', async () => {
  const accounts = [{ ...account, id: 2, name: 'Other' }, account];
  const { asked } = await open({
    answers: { InitTransferContext: () => ({ data: { accounts, vaults: [box] } }), ExecuteTransferSimulation: () => deposit(10) },
  });
  await type('10');
  await press();
  expect(asked('ExecuteTransferSimulation')[0]?.data).toMatchObject({ accountId: 1 });
});

test('withdrawn money goes to the vault that was chosen, also while the drawer still closes and an account has its id', async () => {
  const { navigate, asked } = await open({
    route: Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT,
    component: WithdrawMoneyAccountPage,
    params: { withdrawMoney: 7 },
    answers: { ExecuteTransferSimulation: () => withdrawal(-7) }, // some services sign what leaves a vault
  });
  await press(screen.getAllByText('Main')[0]);
  await fireEvent.press(screen.getAllByText('Box').at(-1)!);
  await press();
  expect(asked('ExecuteTransferSimulation').map(({ data }) => data)).toMatchObject([{ vaultId: 1, amount: 7 }]);
  expect(navigate.mock.calls[0]).toMatchObject([
    Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION,
    { destination: { isAccount: false }, transferSimulationInformation: { amount: 7 } },
  ]);
});
