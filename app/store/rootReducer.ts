/*
 * Combines the app's reducers into one, built as the module loads. User and log are wrapped for
 * redux-persist on AppPersistStorage, and the token and session id are dropped from userInfo on
 * the way to storage; dmm and interface get no such wrapping here.
 */
import { InterfaceReducer, LogReducer, type UserInfo, UserReducer, type UserState } from '@vantor/core/state';
import { combineReducers, type Reducer } from 'redux';
import { createTransform, type PersistConfig, persistReducer } from 'redux-persist';
import { flows } from '../flows/flows.ts';
import { AppPersistStorage } from './AppPersistStorage.ts';

/** The session's secrets end with it. */
const withoutSecrets = createTransform<UserInfo, Partial<UserInfo>, UserState>(
  ({ tokenOAuth: _token, sessionId: _session, ...rest }) => rest,
  null,
  { whitelist: ['userInfo'] },
);

/**
 * Fields outside the whitelist aren't written, and start from the reducer's initial state.
 */
const persisted = <S>(key: string, whitelist: (keyof S & string)[], reducer: Reducer<S>, transforms: PersistConfig<S>['transforms'] = []) =>
  persistReducer<S>({ key, storage: AppPersistStorage, whitelist, transforms }, reducer);

export const rootReducer = combineReducers({
  appState: combineReducers({
    dmm: flows.dmm.reducer,
    interface: InterfaceReducer,
    user: persisted('user', ['userInfo', 'permissionStatus'], UserReducer, [withoutSecrets]),
    log: persisted('log', ['logs'], LogReducer),
  }),
});
