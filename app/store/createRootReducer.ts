import type { FlowRecord } from '@vantor/core/flow';
import {
  InterfaceReducer,
  LogReducer,
  type StoredFields,
  storedLogFields,
  storedUserFields,
  type UserInfo,
  UserReducer,
  type UserState,
} from '@vantor/core/state';
import { mapValues } from 'es-toolkit';
import { combineReducers, type Reducer } from 'redux';
import { createTransform, type PersistConfig, persistReducer } from 'redux-persist';
import { flows } from '../flows/flows.ts';
import { AppPersistStorage } from './AppPersistStorage.ts';
import { customerChanged } from './customerChanged.ts';
import { readStored } from './readStored.ts';

/** The session's secrets end with it. */
const withoutSecrets = createTransform<UserInfo, Partial<UserInfo>, UserState>(
  ({ tokenOAuth: _token, sessionId: _session, ...rest }) => rest,
  null,
  { whitelist: ['userInfo'] },
);

/** So many messages a slow phone writes between two frames. */
const MOST_STORED = 300;

/** What is stored is written anew at each change: of a flow's lists only the end is kept. */
const withNewest = createTransform<unknown, unknown>((value) => (Array.isArray(value) ? value.slice(-MOST_STORED) : value), null);

const persisted = <State>(
  key: string,
  fields: StoredFields<State>,
  reducer: Reducer<State>,
  transforms: PersistConfig<State>['transforms'] = [],
): Reducer<State> =>
  persistReducer<State>(
    {
      key,
      storage: AppPersistStorage,
      whitelist: Object.keys(fields),
      transforms,
      timeout: 0, // the storage has a time limit of its own
      stateReconciler: (stored, _before, state) => ({ ...state, ...readStored(fields, stored) }),
    },
    reducer,
  ) as Reducer<State>;

const ofOneCustomer =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(customerChanged.match(action) ? undefined : state, action);

type WithState<State> = Pick<FlowRecord<State>, 'reducer' | 'stored'>;

const mounted = <State>({ reducer, stored }: WithState<State>, name: string): Reducer<State> =>
  stored ? persisted(name, stored, ofOneCustomer(reducer), [withNewest]) : reducer;

type FlowReducers = { [Name in keyof typeof flows]: (typeof flows)[Name]['reducer'] };

/** Each store has its own: persistence keeps its progress in the reducer. */
export const createRootReducer = () =>
  combineReducers({
    appState: combineReducers({
      ...(mapValues(flows as Record<string, WithState<object>>, mounted) as FlowReducers),
      interface: InterfaceReducer,
      user: persisted('user', storedUserFields, UserReducer, [withoutSecrets]),
      log: persisted('log', storedLogFields, LogReducer),
    }),
  });
