/*
 * Renders AppNativeSession around a plain text that plays the flow, on a store with the real user
 * and interface reducers, and checks what reaches the store and what the customer sees. A test
 * launches once through start and may launch again on the same mounted tree. The spies tell two
 * ways of failing apart: an offline modal with a log entry, or an error posted for the flow's own
 * modal.
 */
import { inAurelle } from '@component-factory/components/testing';
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { ErrorHub } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import { I18nextProvider } from 'react-i18next';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { NativeLaunchProps } from '../launch.ts';
import { customerChanged } from '../store/customerChanged.ts';
import { i18nTVQ } from '../translations/index.ts';
import { AppNativeSession } from './AppNativeSession.tsx';

const { i18n } = i18nTVQ;
const post = jest.spyOn(ErrorHub, 'postError').mockImplementation(() => undefined);
const log = jest.spyOn(Logger, 'logError').mockImplementation(() => undefined);
const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);

// Clears the recorded calls but keeps the silencing implementations; otherwise a post from one
// test would count in another that expects none.
beforeEach(() => jest.clearAllMocks());

const start = async (launch: NativeLaunchProps) => {
  const store = configureStore({
    reducer: combineReducers({
      appState: combineReducers({ user: UserReducer, interface: InterfaceReducer }),
      customers: (count = 0, action: UnknownAction) => (customerChanged.match(action) ? count + 1 : count),
    }),
  });
  // A relaunch renders the same element types in the same places, so React keeps the mounted
  // session and its state.
  const tree = (props: NativeLaunchProps) => (
    <Provider store={store}>
      <I18nextProvider i18n={i18n}>
        <AppNativeSession {...props}>
          <Text>Flow</Text>
        </AppNativeSession>
      </I18nextProvider>
    </Provider>
  );
  const { rerender, queryByText } = await render(tree(launch), { wrapper: inAurelle });
  const isShown = (text: string) => queryByText(text) !== null;
  return {
    state: () => store.getState().appState,
    customers: () => store.getState().customers,
    relaunch: (props: NativeLaunchProps) => rerender(tree(props)),
    isFlowShown: () => isShown('Flow'),
    // A flow may bring an OfflineModal of its own, so either title counts; both are looked up in
    // the language set at the time of the call.
    isOffline: () => isShown(i18n.t('chatbot.flow.offlineModalTitle')) || isShown(i18n.t('DMM.offlineModal.title')),
  };
};

const userInfo = { alias: 'ana', language: 'EN', sessionId: 'open' };

test('the flow starts when the launch is in the store', async () => {
  const launch = {
    flow: 'R153',
    userInfo,
    isPrivate: true,
    isBottomBarHidden: true,
    isNotificationSupported: false,
    AuthType: 'faceId',
  } as const;
  const { state, customers, isFlowShown, isOffline, relaunch } = await start(launch);
  expect([isFlowShown(), isOffline(), i18n.language]).toEqual([true, false, 'en']);
  expect(state()).toMatchObject({
    user: { userInfo, privacyMode: true, isNotificationSupported: false, availableBioAuthType: 'faceId' },
    interface: { isBottomBarHidden: true },
  });

  // The copy is a new object, so the launch is applied again, but for the same customer: the count
  // stays at the 1 of the first launch.
  await relaunch({ ...launch, userInfo: { ...userInfo } });
  expect(customers()).toBe(1);
  // Another alias raises the count to 2 before the missing session id fails the launch, so rui is
  // never written as the user.
  await relaunch({ flow: 'R153', userInfo: { alias: 'rui' } });
  expect(customers()).toBe(2);
  // This launch is complete, yet the session stays offline: a success doesn't lift an earlier
  // failure.
  await relaunch(launch);
  expect([isFlowShown(), isOffline()]).toEqual([false, true]);
});

test('whoever is not known to be the last customer starts anew, once', async () => {
  const launch = { flow: 'R139', userInfo: { sessionId: 'open' } };
  const { customers, relaunch } = await start(launch);
  expect(customers()).toBe(1);
  await relaunch({ ...launch, userInfo: { ...launch.userInfo } });
  expect(customers()).toBe(1);
  // There is no alias to compare here, and a new session id counts as a new customer.
  await relaunch({ ...launch, userInfo: { sessionId: 'another' } });
  expect(customers()).toBe(2);
});

test.each([
  ['R153', undefined, 'No UserInfo provided'],
  ['R153', { alias: 'ana', language: 'EN' }, 'No Session ID provided'],
  ['R167', { alias: 'ana', language: 'EN', sessionId: '' }, 'No Session ID provided'],
])('the flow %s of the user %j is offline', async (flow, user, warning) => {
  const { state, isFlowShown, isOffline } = await start({ flow, userInfo: user, isBottomBarHidden: true });
  expect([isFlowShown(), isOffline()]).toEqual([false, true]);
  expect(warn).toHaveBeenCalledWith(warning);
  expect(log).toHaveBeenCalledWith('AppNativeSession', 'Error occurred in useSessionInfoGenerator');
  expect(post).not.toHaveBeenCalled();
  // The bottom bar is set after the check for a user but before the one for a session, so only
  // launches with a user have changed it; userInfo is still the initial one.
  expect(state()).toMatchObject({ user: { userInfo: { numCis: '' } }, interface: user ? { isBottomBarHidden: true } : { loading: 0 } });
});

test("the savings flow's own modal tells that there is no session", async () => {
  const { isOffline } = await start({ flow: 'R154', userInfo: { alias: 'ana' } });
  expect(isOffline()).toBe(false);
  expect(post).toHaveBeenCalledWith('fatal', { name: 'AppNativeSession', message: 'Error occurred in useSessionInfoGenerator' });
});
