/*
 * Tests the store across app starts: each start builds and renders a new store, while the map
 * behind the mocked bridge keeps its texts, as the host's storage would. One small notes flow
 * replaces the real ones, with a stored list, a draft that isn't stored and a delayed worker.
 * Closing one store and starting the next shows what was written, what was left out and what is
 * rejected on reading.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { NativeBridgePersistence } from '@vantor/core/bridges';
import { LogActions, type UserInfo, UserActions } from '@vantor/core/state';
import { Text } from 'react-native';
import { delay, put } from 'redux-saga/effects';
import { array, string } from 'valibot';
import { configureReduxStore } from './configureReduxStore.tsx';
import { customerChanged } from './customerChanged.ts';

const notesSlice = createSlice({
  name: 'notes',
  initialState: { texts: [] as string[], draft: '' },
  reducers: {
    add: (state, { payload }: PayloadAction<string>) => {
      state.texts.push(payload);
      state.draft = payload;
    },
  },
});
const { add } = notesSlice.actions;

const mockFlows = {
  notes: {
    reducer: notesSlice.reducer,
    stored: { texts: array(string()) },
    *effects() {
      yield delay(1000);
      yield put(add('late'));
    },
  },
};
// The factory is hoisted above mockFlows, so a getter puts off the read until a store is created;
// the mock prefix lets the factory refer to an outside variable.
jest.mock('../flows/flows.ts', () => ({
  get flows() {
    return mockFlows;
  },
}));

const stored = new Map<string, string>();
const load = jest.spyOn(NativeBridgePersistence, 'load');

beforeEach(() => {
  jest.useFakeTimers();
  stored.clear();
  load.mockImplementation(async (key) => stored.get(key) ?? '');
  jest.spyOn(NativeBridgePersistence, 'save').mockImplementation(async (key, text) => {
    stored.set(key, text);
    return true;
  });
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const start = async () => {
  const { store, close, ReduxStoreProvider } = configureReduxStore();
  const { queryByText } = await render(
    <ReduxStoreProvider>
      <Text>Flow</Text>
    </ReduxStoreProvider>,
  );
  // Long enough to read the storage and open the gate, but short of the worker's 1000 ms, so its
  // note isn't added yet.
  await pass(100);
  const user = (): UserInfo => store.getState().appState.user.userInfo;
  const notes = () => (store.getState().appState as unknown as { notes: ReturnType<typeof notesSlice.reducer> }).notes;
  return { store, close, user, notes, isShown: () => queryByText('Flow') !== null };
};

test('the next start knows the customer, but neither token nor session', async () => {
  const first = await start();
  expect(first.isShown()).toBe(true);
  first.store.dispatch(UserActions.updateUserInfo({ alias: 'ana', tokenOAuth: 'secret', sessionId: 'secret' }));
  first.store.dispatch(UserActions.updatePrivacyMode(false));
  first.close();
  expect([...stored.values()].join()).not.toContain('secret');

  const next = await start();
  // The stored userInfo replaces the initial one as a whole, so numCis isn't there; privacyMode
  // isn't restored and is back at its default.
  expect(next.user()).toEqual({ alias: 'ana' });
  expect(next.store.getState().appState.user.privacyMode).toBe(true);
});

test('a closed store keeps what has changed, and nothing works on it any more', async () => {
  const closed = await start();
  closed.store.dispatch(add('in time'));
  closed.close();
  closed.store.dispatch(add('too late'));
  // The worker had 900 ms left after start, so its note would arrive within these 2000 had close
  // not cancelled it.
  await pass(2000);
  expect(closed.notes().texts).toEqual(['in time', 'too late']);

  const next = await start();
  expect(next.notes()).toMatchObject({ texts: ['in time'], draft: '' });
});

test('of a long list the end is stored', async () => {
  const first = await start();
  for (let note = 1; note <= 350; note += 1) first.store.dispatch(add(`${note}`));
  first.close();
  expect(first.notes().texts).toHaveLength(350);
  const { texts } = (await start()).notes();
  // Of the notes 1 to 350 the last 300 are kept, so the first one left is 350 - 300 + 1 = 51.
  expect([texts.length, texts[0], texts.at(-1)]).toEqual([300, '51', '350']);
});

test('for another customer a flow starts anew, and so it is stored', async () => {
  const first = await start();
  first.store.dispatch(add('of the first'));
  first.close();
  const next = await start();
  next.store.dispatch(customerChanged());
  expect(next.notes().texts).toEqual([]);
  next.close();
  // An empty list here means that the reset was written over the first customer's note, not just
  // made in memory.
  expect((await start()).notes().texts).toEqual([]);
});

test.each([
  ['a broken text', '{"userInfo":'],
  ['another form', '{"userInfo":"null","logs":"null","texts":"[1]"}'],
  ['no record', '[]'],
])('%s counts as nothing stored', async (_, text) => {
  // Each persisted part gets this same text whatever its key, which is why the second case names a
  // field of each: userInfo, logs and texts.
  load.mockResolvedValue(text);
  const { isShown, user, notes, store } = await start();
  expect(isShown()).toBe(true);
  expect(user()).toEqual({ numCis: '', profileExcludedOperations: [] });
  expect([notes().texts, store.getState().appState.log.logs]).toEqual([[], []]);
});

test('of a stored log the entries that make sense are left', async () => {
  const entry = { appVersion: '7', operationName: 'a', message: 'b', moreInfos: [], immediateShip: true };
  // redux-persist puts persist: before the key and encodes each field on its own inside the outer
  // JSON, hence the double stringify.
  stored.set('persist:log', JSON.stringify({ logs: JSON.stringify([null, entry, { message: 1 }]) }));
  const { store } = await start();
  expect(store.getState().appState.log.logs).toEqual([entry]);
  store.dispatch(LogActions.clearLogs());
});
