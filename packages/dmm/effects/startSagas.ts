import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { DMMReducer } from '#state/reducer.ts';
import { DMMSagas } from './DMMSagas.ts';

export const settle = (milliseconds = 20) => new Promise((resolve) => setTimeout(resolve, milliseconds));

let task: Task | undefined;
export const stopSagas = () => task?.cancel();

/** For tests: the workers on a store of their own, with all that is dispatched on it. */
export const startSagas = () => {
  const actions: UnknownAction[] = [];
  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer });
  const store = configureStore({
    reducer: combineReducers({ appState }),
    middleware: (defaults) =>
      defaults({ serializableCheck: false }).concat(saga, () => (next: (action: unknown) => unknown) => (action: unknown) => {
        actions.push(action as UnknownAction);
        return next(action);
      }),
  });
  task = saga.run(DMMSagas);
  return {
    saga,
    task,
    actions,
    dispatch: (...list: UnknownAction[]) => list.map((action) => store.dispatch(action)),
    dmm: () => store.getState().appState.dmm,
    count: (type: string) => actions.filter((action) => action.type === type).length,
  };
};
