import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { CommunicationEngine } from '@vantor/core/api';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { NestraSagas } from '#effects/NestraSagas.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraReducer } from '#state/nestraSlice.ts';

export interface Envelope {
  data: Readonly<Record<string, unknown>>;
  metadata: Readonly<Record<string, unknown>>;
  pagination?: { pageNumber: number; pageSize: number };
}

/** Answers an operation with an envelope, or refuses it by throwing a code. */
type Answer = (request: Envelope) => object | Promise<object>;

export const settle = (milliseconds = 20) => new Promise((resolve) => setTimeout(resolve, milliseconds));

let task: Task | undefined;
export const stopFlow = () => task?.cancel();

/** For tests: the real store, workers and service. Only the network is played, by operation name. */
export const startFlow = (answers: Readonly<Record<string, Answer>>) => {
  const requests: [string, Envelope][] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || typeof init?.body !== 'string') throw new TypeError('This call is no operation');
    const name = url.split('/').at(-1) ?? '';
    const request = JSON.parse(init.body) as Envelope;
    requests.push([name, request]);
    try {
      return new Response(JSON.stringify(await answers[name]?.(request)));
    } catch (code) {
      return new Response(JSON.stringify({ errors: [{ code, message: `Refused: ${String(code)}` }] }), { status: 400 });
    }
  });

  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({ appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, nestra: NestraReducer }) }),
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(saga),
  });
  CommunicationEngine.setStore(store);
  NestraService.setStore(store);
  store.dispatch(UserActions.updateUserInfo({ alias: 'ana', sessionId: 'session', tokenOAuth: 'token' }));
  task = saga.run(NestraSagas);

  return {
    store,
    dispatch: (...actions: UnknownAction[]) => actions.forEach((action) => store.dispatch(action)),
    nestra: () => store.getState().appState.nestra,
    loading: () => store.getState().appState.interface.loading,
    /** What the service was asked, in order. */
    asked: (name: string) => requests.filter(([operation]) => operation === name).map(([, request]) => request),
  };
};
