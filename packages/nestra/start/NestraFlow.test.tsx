import { Platform } from '@component-factory/base/platform';
import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer, useNavigationState } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { ReactNativeBridgeInputMode } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import type { AdditionalProps } from '@vantor/core/flow';
import { settle } from '@vantor/core/testing';
import { type ReactNode, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { pages } from '#navigation/pages.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { startFlow } from '#testing/startFlow.ts';
import { NestraFlow } from './NestraFlow.tsx';

const { NESTRA_DASHBOARD, NESTRA_ONBOARDING_STORIES } = NestraPaths;
const Page = () => <Text>{useNavigationState(({ routes }) => routes.map(({ name }) => name).join())}</Text>;

beforeEach(() => {
  Object.assign(pages, { [NESTRA_DASHBOARD]: () => Page, [NESTRA_ONBOARDING_STORIES]: () => Page });
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => {
  jest.restoreAllMocks();
  for (const topic of ['fatal', 'error'] as const) ErrorHub.removeTopic(topic);
});

const accounts = [
  { id: 1, accountNumber: '11' },
  { id: 2, accountNumber: '22', haveNestra: true },
];

const open = async (nestra?: AdditionalProps['nestra'], answer: object = { anyAccountSubscribed: true }) => {
  const accountsInformation = accounts.map((account) => ({ account }));
  const flow = startFlow({
    Init: () => ({ data: { accountsInformation, ...answer } }),
    GetCategories: () => settle(10).then(() => ({ data: { categories: [{ id: '1', visible: true }] } })),
  });
  /** Each state of the global loader, by how many wait for it. */
  const loadings: number[] = [];
  flow.store.subscribe(() => loadings.push(flow.loading()));
  const within = (element?: ReactNode) => (
    <Provider store={flow.store}>
      <NavigationContainer>{element}</NavigationContainer>
    </Provider>
  );
  const view = await render(within(<NestraFlow additionalProps={nestra && { nestra }} />), { wrapper: inAurelle });
  await act(() => settle(40));
  return { ...flow, ...view, within, loadings };
};

test.each([
  ['with vaults', { anyAccountSubscribed: true }, NESTRA_DASHBOARD],
  ['without vaults', { anyAccountSubscribed: false }, NESTRA_ONBOARDING_STORIES],
  ['whom the bank keeps out', { anyAccountSubscribed: true, blockingReasons: ['UnderAge'] }, NESTRA_ONBOARDING_STORIES],
])('a customer %s', async (_, answer, route) => {
  const { getByText } = await open(undefined, answer);
  expect(getByText(route)).toBeTruthy();
});

test.each([
  ['a vault’s link', { accountNumber: '11', vaultId: '7' }, 1, { accountNumber: '11', vaultId: 7 }],
  ['a link without its vault', { accountNumber: '11' }, 2, undefined],
  ['an account’s id', { accountNumber: '11', vaultId: 7, accountId: '2' }, 2, { accountNumber: '11', vaultId: 7 }],
])('opens with %s', async (_, link, accountSelectedId, initialContext) => {
  const { nestra } = await open(link);
  expect([nestra().accountSelectedId, nestra().initialContext]).toEqual([accountSelectedId, initialContext]);
});

test.each([
  ['android', ['adjustPan', 'adjustResize']],
  ['ios', []],
])('on %s the keyboard’s modes are %j', async (os, expected) => {
  jest.spyOn(Platform, 'is').mockImplementation((name) => name === os);
  const modes = jest.spyOn(ReactNativeBridgeInputMode, 'setInputModeAsync').mockRejectedValue(new Error('no host'));
  const { unmount } = await open();
  await unmount();
  expect(modes.mock.calls.flat()).toEqual(expected);
});

test('a flow that has nothing to show says so', async () => {
  delete pages[NESTRA_DASHBOARD];
  await open();
  expect(ErrorHub.getTopicValue('fatal')).toMatchObject({ message: `There is no page "${NESTRA_DASHBOARD}"` });
});

test('the loader stays up until the dashboard has its categories', async () => {
  const Dashboard = () => {
    const dispatch = useDispatch();
    useEffect(() => void dispatch(NestraActions.getCategoriesImagesNamesSuggestionsRequest()), [dispatch]);
    return null;
  };
  pages[NESTRA_DASHBOARD] = () => Dashboard;
  const { loadings, nestra } = await open();
  const sinceItShows = loadings.slice(loadings.indexOf(1));
  expect(sinceItShows.slice(0, sinceItShows.indexOf(0))).toContain(2);
  expect(new Set(sinceItShows.slice(sinceItShows.indexOf(0)))).toEqual(new Set([0]));
  expect(nestra().categories?.custom.ids).toEqual(['1']);
});

test('a flow that opens again shows nothing of its last visit', async () => {
  const vaultIds: unknown[] = [];
  const Dashboard = () => {
    const [vaultId] = useState(useSelector(({ appState }: NestraRootState) => appState.nestra.selectedVaultId));
    useEffect(() => void vaultIds.push(vaultId), [vaultId]);
    return null;
  };
  pages[NESTRA_DASHBOARD] = () => Dashboard;
  const { rerender, within, dispatch } = await open();
  await act(() => dispatch(NestraActions.updateVaultIdSelected(7)));
  await rerender(within());
  await rerender(within(<NestraFlow />));
  await act(() => settle(40));
  expect(vaultIds).toEqual([undefined, undefined]);
});
