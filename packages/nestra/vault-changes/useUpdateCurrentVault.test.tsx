import { renderHook } from '@testing-library/react-native';
import { sleep } from '@vantor/core/utilities';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as v from 'valibot';
import { dashboardReply } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { startFlow } from '#testing/startFlow.ts';
import { useUpdateCurrentVault } from './useUpdateCurrentVault.ts';

const initOperation = { accountsInformation: [], anyAccountSubscribed: true, blockingReasons: [] };
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: true };

const draw = async (GetVaultList: () => object | Promise<object>) => {
  const flow = startFlow({ GetVaultList });
  flow.dispatch(NestraActions.getInitOperationSuccess({ initOperation: { ...initOperation, accountsInformation: [{ account }] } }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={flow.store}>{children}</Provider>;
  const { result } = await renderHook(useUpdateCurrentVault, { wrapper });
  return { ...flow, update: result.current };
};

test.each([
  ['is in the state', () => ({ data: [{ id: 5, customName: 'New' }] }), 'New'],
  ['can’t be read', () => Promise.reject('Down'), undefined],
  ['isn’t found', () => ({ data: [] }), undefined],
])('the customer goes on when the created vault %s', async (_, GetVaultList, name) => {
  const { store, asked, update } = await draw(GetVaultList);
  const seen: unknown[] = [];
  const execAfterUpdateVault = () => seen.push(selectSelectedVault(store.getState())?.name);
  await update({ vaultId: 5, setCurrentVault: true, execAfterUpdateVault });
  expect(seen).toEqual([name]);
  expect(asked('GetVaultList')[0]?.data).toMatchObject({ accountId: 1, vaultId: 5 });
  expect(store.getState().appState.nestra.selectedVaultId).toBe(5);
  expect(asked('Init')).toEqual([]);
});

test('the customer doesn’t wait long for a vault, and the answer to an earlier reading changes nothing', async () => {
  const answers = [60, 1].map((seconds) => () => sleep(seconds * 1000).then(() => ({ data: [{ id: 5, balance: seconds }] })));
  const { nestra, update } = await draw(() => answers.shift()?.() ?? {});
  const goOn = jest.fn();
  void update({ vaultId: 5, execAfterUpdateVault: goOn });
  await jest.advanceTimersByTimeAsync(5000);
  expect(goOn).toHaveBeenCalled();
  void update({ vaultId: 5 });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(nestra().accounts[0]?.vaults).toMatchObject([{ id: 5, balance: 1 }]);
});

const readDashboard = (balance: number) =>
  NestraActions.getDashboardSuccess({
    accountId: 1,
    dashboard: v.parse(dashboardReply, { vaults: [{ id: 5, balance }] }),
    vaultsWithImages: [],
  });

test('a changed vault is read until the service answers, ever more seldom, wherever the customer goes', async () => {
  let failures = 5;
  const { dispatch, nestra, asked, update } = await draw(() => {
    failures -= 1;
    return failures < 0 ? { data: [{ id: 5, balance: 1 }] } : Promise.reject('Down');
  });
  dispatch(readDashboard(0));
  const vault = () => nestra().accounts[0]?.vaults[0];
  const reading = update({ vaultId: 5 });
  expect(vault()?.renewal).toBe('running');
  await reading;
  expect(vault()).toMatchObject({ balance: 0, renewal: 'late' });
  dispatch(NestraActions.updateAccountIdSelected(2));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked('GetVaultList')).toHaveLength(6);
  expect(vault()).toMatchObject({ balance: 1 });
  expect(vault()?.renewal).toBeUndefined();
});

test('a vault that takes long is late; one that is only asked for anew isn’t', async () => {
  const { dispatch, nestra, update } = await draw(() => new Promise(() => {}));
  dispatch(readDashboard(0));
  const renewal = () => nestra().accounts[0]?.vaults[0]?.renewal;
  const first = update({ vaultId: 5 });
  void update({ vaultId: 5 });
  await first;
  expect(renewal()).toBe('running');
  await jest.advanceTimersByTimeAsync(5000);
  expect(renewal()).toBe('late');
});

test.each([
  ['late after a change, though a form asks for it meanwhile', [false, true], 'late'],
  ['shown as it was after mere checks', [true, true], 'check'],
])('a vault that can’t be read is %s', async (_, checks, renewal) => {
  const { dispatch, nestra } = await draw(() => Promise.reject('Down'));
  dispatch(readDashboard(0), ...checks.map((isMereCheck) => NestraActions.getVaultRequest({ accountId: 1, vaultId: 5 }, { isMereCheck })));
  await jest.advanceTimersByTimeAsync(1000);
  expect(nestra().accounts[0]?.vaults[0]?.renewal).toBe(renewal);
});

test.each([
  ['all vaults of its account', () => readDashboard(2)],
  ['a later change that may have been made', () => NestraActions.noteOutcomeUnknown({ accountId: 1 })],
  ['its end', () => NestraActions.noteVaultClosed({ accountId: 1, vaultId: 5 })],
  ['a new start', () => NestraActions.getInitOperationRequest({})],
])('a changed vault isn’t read any more after %s', async (_, newer) => {
  const { dispatch, asked, update } = await draw(() => Promise.reject('Down'));
  await update({ vaultId: 5 });
  dispatch(newer());
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked('GetVaultList')).toHaveLength(1);
});
