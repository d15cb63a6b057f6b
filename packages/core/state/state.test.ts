/*
 * Tries the reducers, the selectors and `waitForActionWhen` together on a real store with the saga
 * middleware. Each test makes a store of its own, so no state passes from one to the next. The
 * checks read the state through `appState`, as the application does.
 */
import { combineReducers, configureStore, type PayloadAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import {
  InterfaceActions,
  InterfaceReducer,
  selectNotificationSupported,
  selectPermissionStatus,
  selectPrivacyMode,
  UserActions,
  UserReducer,
  waitForActionWhen,
} from './index.ts';

const createStore = () => {
  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer });
  // The reducers are combined twice because the selectors look for the user under `appState`. A
  // saga can run only once its middleware is part of a store, so both are handed out after this
  // step.
  const store = configureStore({ reducer: combineReducers({ appState }), middleware: (defaults) => defaults().concat(saga) });
  return { store, saga };
};

test('the global loader stays up until the last operation has ended', () => {
  const { store } = createStore();
  // The third `hideLoading` finds the count at 0 and has to leave it there, or the last
  // `showLoading` would give 0 instead of 1.
  const counts = ['showLoading', 'showLoading', 'hideLoading', 'hideLoading', 'hideLoading', 'showLoading'] as const;
  const seen = counts.map((name) => {
    store.dispatch(InterfaceActions[name]());
    return store.getState().appState.interface.loading;
  });
  expect(seen).toEqual([1, 2, 1, 0, 0, 1]);
});

test('a launch replaces the whole user record', () => {
  const { store } = createStore();
  store.dispatch(UserActions.updateUserInfo({ alias: 'ana', tokenOAuth: 'old' }));
  store.dispatch(UserActions.updateUserInfo({ alias: 'rui' }));
  // The old token must be gone: merging the records would hand it to the next user.
  expect(store.getState().appState.user.userInfo).toEqual({ alias: 'rui' });
});

test('each permission keeps its own answer', () => {
  const { store } = createStore();
  store.dispatch(UserActions.updatePermissionStatus({ permissionType: 'readContacts', status: 'blocked' }));
  store.dispatch(UserActions.updatePermissionStatus({ permissionType: 'geolocation', status: 'granted' }));
  expect(selectPermissionStatus(store.getState())).toEqual({ readContacts: 'blocked', geolocation: 'granted' });
});

test('what the host left out: notifications are supported, amounts are shown', () => {
  const { store } = createStore();
  expect(selectPrivacyMode(store.getState())).toBe(true);
  // An explicit `undefined` overwrites the initial `true`, so the answer below comes from the
  // selector's default.
  store.dispatch(UserActions.updateNotificationSupported(undefined));
  expect(selectNotificationSupported(store.getState())).toBe(true);
  // Without a user in the state the selector answers `false`, unlike the initial state above.
  expect(selectPrivacyMode({ appState: {} })).toBe(false);
});

test('waitForActionWhen passes over other actions of the same kind', async () => {
  const { store, saga } = createStore();
  const isRui = ({ payload }: PayloadAction<{ alias?: string }>) => payload.alias === 'rui';
  const task = saga.run(() => waitForActionWhen([UserActions.updateUserInfo], isRui));
  // Of the right kind, but refused by the predicate, so the saga goes back to waiting. The next
  // action is of another kind and isn't taken at all.
  store.dispatch(UserActions.updateUserInfo({ alias: 'ana' }));
  store.dispatch(UserActions.updatePrivacyMode(false));
  // Sagas take a dispatched action synchronously, so the task can be checked without waiting.
  expect(task.isRunning()).toBe(true);
  store.dispatch(UserActions.updateUserInfo({ alias: 'rui' }));
  expect(task.isRunning()).toBe(false);
});
