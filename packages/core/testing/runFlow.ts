import { combineReducers, configureStore, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { CommunicationEngine } from '#api/CommunicationEngine.ts';
import type { CoreRootState } from '#state/CoreRootState.ts';
import { InterfaceReducer } from '#state/interface.ts';
import { UserActions, UserReducer } from '#state/user.ts';
import { endLaunch } from '#utilities/launch.ts';
import { type Answers, playNetwork } from './playNetwork.ts';

/** What a flow's tests run of it. */
export interface TestedFlow<Name extends string, State> {
  /** Of its part of the state. */
  name: Name;
  reducer: Reducer<State>;
  effects: () => Generator;
  service: { setStore: (store: never) => void };
}

interface FlowRootState<Name extends string, State> {
  appState: Pick<CoreRootState['appState'], 'user' | 'interface'> & Record<Name, State>;
}

const workers: Task[] = [];

/** The module closes, as it does after each test. */
export const closeFlow = () => {
  for (const task of workers.splice(0)) task.cancel();
  endLaunch();
};
afterEach(closeFlow);

/** A flow's real store, workers and service, until `closeFlow`. Without answers the workers rest; the actions make the first state. */
export const runFlow = <Name extends string, State>(flow: TestedFlow<Name, State>, answers?: Answers, actions: UnknownAction[] = []) => {
  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, [flow.name]: flow.reducer });
  const store = configureStore({
    reducer: combineReducers({ appState }) as unknown as Reducer<FlowRootState<Name, State>>,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(saga),
  });
  const dispatch = (...list: UnknownAction[]) => list.forEach((action) => store.dispatch(action));
  dispatch(UserActions.updateUserInfo({ alias: 'ana', sessionId: 'session', tokenOAuth: 'token' }), ...actions);

  CommunicationEngine.setStore(store);
  flow.service.setStore(store as never);
  if (answers) workers.push(saga.run(flow.effects));
  const read = { [flow.name]: () => store.getState().appState[flow.name] } as Record<Name, () => State>;
  return {
    store,
    saga,
    dispatch,
    ...read,
    loading: () => store.getState().appState.interface.loading,
    asked: playNetwork(answers ?? {}),
  };
};

/** For tests on real timers: the time that workers and the played network need. */
export const settle = (milliseconds = 20) => new Promise((resolve) => setTimeout(resolve, milliseconds));
