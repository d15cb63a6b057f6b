import { configureStore } from '@reduxjs/toolkit';
import { ErrorHub, ErrorTopic, toErrorRecord } from '@vantor/core/errors';
import { memo, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import createSagaMiddleware from 'redux-saga';
import { createRootReducer } from './createRootReducer.ts';
import { rootSaga } from './rootSaga.ts';

/** How long actions marked for batching wait before the screens hear of them. */
const BATCH_TIME = 10;

/** A store for one customer, read back from the host, with the flows' workers running on it. */
export const configureReduxStore = () => {
  const sagas = createSagaMiddleware({
    onError: (error, { sagaStack }) => {
      const record = { message: toErrorRecord(error).message, componentName: 'SagasMonitor', stack: sagaStack };
      ErrorHub.postError(ErrorTopic.FATAL, record, error);
    },
  });
  const store = configureStore({
    reducer: createRootReducer(),
    middleware: (standard) => standard({ thunk: false, immutableCheck: false, serializableCheck: false }).concat(sagas),
    enhancers: (standard) => standard({ autoBatch: { type: 'timer', timeout: BATCH_TIME } }),
    devTools: false,
  });
  const persistor = persistStore(store);
  const workers = sagas.run(rootSaga);

  const ReduxStoreProvider = memo(({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <PersistGate persistor={persistor}>{children}</PersistGate>
    </Provider>
  ));
  /** Ends the workers, and keeps what has changed. */
  const close = () => {
    workers.cancel();
    void persistor.flush();
    persistor.pause();
  };
  return { store, persistor, ReduxStoreProvider, close };
};
