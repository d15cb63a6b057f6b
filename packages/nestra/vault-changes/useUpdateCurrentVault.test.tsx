import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { startFlow, stopFlow } from '#testing/startFlow.ts';
import { useUpdateCurrentVault } from './useUpdateCurrentVault.ts';

const initOperation = { accountsInformation: [], anyAccountSubscribed: true, blockingReasons: [] };
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  stopFlow();
  jest.restoreAllMocks();
});

const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: true };

test.each([
  ['is in the state', () => ({ data: [{ id: 5, customName: 'New' }] }), 'New'],
  ['can’t be read', () => Promise.reject('Down'), undefined],
  ['isn’t found', () => ({ data: [] }), undefined],
])('the customer goes on when the created vault %s', async (_, GetVaultList, name) => {
  const { store, dispatch, asked } = startFlow({ GetVaultList });
  dispatch(NestraActions.getInitOperationSuccess({ initOperation: { ...initOperation, accountsInformation: [{ account }] } }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useUpdateCurrentVault, { wrapper });
  const seen: unknown[] = [];
  const execAfterUpdateVault = () => seen.push(selectSelectedVault(store.getState())?.name);
  await result.current({ vaultId: 5, setCurrentVault: true, execAfterUpdateVault });
  expect(seen).toEqual([name]);
  expect(asked('GetVaultList')[0]?.data).toMatchObject({ accountId: 1, vaultId: 5 });
  expect(store.getState().appState.nestra.selectedVaultId).toBe(5);
});
