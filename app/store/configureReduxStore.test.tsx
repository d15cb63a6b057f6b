import { act, render } from '@testing-library/react-native';
import { NativeBridgePersistence } from '@vantor/core/bridges';
import { type UserInfo, UserActions } from '@vantor/core/state';
import { Text } from 'react-native';
import { configureReduxStore } from './configureReduxStore.tsx';

const stored = new Map<string, string>();
const load = jest.spyOn(NativeBridgePersistence, 'load');

beforeEach(() => {
  jest.useFakeTimers();
  load.mockImplementation(async (key) => stored.get(key) ?? '');
  jest.spyOn(NativeBridgePersistence, 'save').mockImplementation(async (key, text) => {
    stored.set(key, text);
    return true;
  });
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const start = async () => {
  const { store, ReduxStoreProvider } = configureReduxStore();
  const { queryByText } = await render(
    <ReduxStoreProvider>
      <Text>Flow</Text>
    </ReduxStoreProvider>,
  );
  return { store, user: (): UserInfo => store.getState().appState.user.userInfo, isShown: () => queryByText('Flow') !== null };
};

test('the next start knows the customer, but neither token nor session', async () => {
  const first = await start();
  await pass(100);
  expect(first.isShown()).toBe(true);
  first.store.dispatch(UserActions.updateUserInfo({ alias: 'ana', tokenOAuth: 'secret', sessionId: 'secret' }));
  first.store.dispatch(UserActions.updatePrivacyMode(false));
  await pass(100);
  expect([...stored.values()].join()).not.toContain('secret');

  const next = await start();
  await pass(100);
  expect(next.user()).toEqual({ alias: 'ana' });
  expect(next.store.getState().appState.user.privacyMode).toBe(true);
});

test('a text that makes no sense counts as nothing stored', async () => {
  load.mockResolvedValue('{"userInfo":');
  const { isShown, user } = await start();
  await pass(100);
  expect(isShown()).toBe(true);
  expect(user().alias).toBeUndefined();
});

test('a host that stays silent is not waited for longer than 5 seconds', async () => {
  load.mockReturnValue(new Promise(() => undefined));
  const { isShown } = await start();
  await pass(4900);
  expect(isShown()).toBe(false);
  await pass(200);
  expect(isShown()).toBe(true);
});
