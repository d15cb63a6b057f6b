import { ToastProvider } from '@component-factory/components';
import { inAurelle } from '@component-factory/components/testing';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import { I18nextProvider } from 'react-i18next';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMReducer } from '#state/reducer.ts';
import { GlobalToastComponent } from './GlobalToastComponent.tsx';
import { useRetryToast } from './useRetryToast.ts';

const i18n = createInstance({ lng: 'en', resources: { en: { translation: { changed: '{{nTransactions}} changed' } } } });

beforeAll(() => i18n.init());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onRetry = jest.fn();
const Page = () => {
  const { showToast } = useRetryToast();
  return <Text onPress={() => showToast({ feedbackStatus: 'error', label: 'Failed', showButton: true, onRetry })}>Save</Text>;
};

const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const draw = async () => {
  const store = configureStore({ reducer: combineReducers({ appState: combineReducers({ dmm: DMMReducer }) }) });
  const screen = await render(
    <I18nextProvider i18n={i18n}>
      <Provider store={store}>
        <GestureHandlerRootView>
          <ToastProvider>
            <GlobalToastComponent />
            <Page />
          </ToastProvider>
        </GestureHandlerRootView>
      </Provider>
    </I18nextProvider>,
    { wrapper: inAurelle },
  );
  return { ...screen, store };
};

const { addGlobalToastInfo } = DMMActions.toasts;
const toast = (correlationId: string, text: string) => ({
  correlationId,
  successLabelSingular: text,
  successLabelPlural: text,
  errorLabelSingular: text,
  errorLabelPlural: text,
  partialSuccessLabelSingular: text,
  partialSuccessLabelPlural: text,
});

test('commands that have ended are told one after the other, each for its whole time', async () => {
  const { store, getByText, queryByText } = await draw();
  const ended = ['a', 'b'].map((correlationId) => ({ correlationId, status: CommandStageStatusEnum.Done, requestedUnits: 3 }));
  await act(async () => {
    for (const [id, text] of [
      ['running', 'Running'],
      ['a', 'changed'],
      ['b', 'Já está: feito'],
    ] as const)
      store.dispatch(addGlobalToastInfo(toast(id, text)));
    for (const end of ended) store.dispatch(DMMActions.global.commandEnded(end));
  });
  await advance(500);
  getByText('3 changed');
  await advance(2500);
  getByText('3 changed');
  expect(queryByText('Já está: feito')).toBeNull();
  await advance(1000); // it leaves
  await advance(500);
  getByText('Já está: feito');
  expect(store.getState().appState.dmm.toasts.globalToastInfo).toMatchObject([{ correlationId: 'running' }]);
});

test('trying again takes the toast away', async () => {
  const { getByText, getByRole, queryByText } = await draw();
  await fireEvent.press(getByText('Save'));
  await advance(500);
  await fireEvent.press(getByRole('button'));
  await advance(1500);
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(queryByText('Failed')).toBeNull();
});
