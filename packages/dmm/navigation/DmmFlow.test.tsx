import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render } from '@testing-library/react-native';
import { NativeBridgeNavigation, NativeModuleFirebaseEvents } from '@vantor/core/bridges';
import { ModalContextProvider } from '@vantor/core/screen-kit';
import { InterfaceActions } from '@vantor/core/state';
import { useId } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMActions } from '#state/actions.ts';
import { startFlow } from '#testing/startFlow.ts';
import { DmmFlow } from './DmmFlow.tsx';
import { DMMPaths } from './DMMPaths.ts';
import { pages } from './pages.ts';

/** A host that answers nothing. */
jest.mock('@vantor/core/bridges', () => ({
  ...jest.requireActual<object>('@vantor/core/bridges'),
  NativeModuleFirebaseEvents: { setUserPropertyAsync: jest.fn() },
}));

const { base, categories, global, tags } = DMMActions;

const opened: unknown[] = [];
const ids = new Set<string>();
const Page = () => {
  const { name, params } = useRoute();
  ids.add(useId());
  opened.push(params);
  return <Text>{name}</Text>;
};

const kept = { ...pages };
beforeEach(() => {
  opened.length = 0;
  ids.clear();
  for (const route of [DMMPaths.DMM_DASHBOARD, DMMPaths.DMM_ASSIGN_CATEGORY, DMMPaths.DMM_ADD_TAGS]) pages[route] = () => Page;
});
afterEach(() => {
  Object.assign(pages, kept);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const open = async (props: Parameters<typeof DmmFlow>[0], wrapper = inAurelle) => {
  const { store } = startFlow();
  const dispatched = jest.spyOn(store, 'dispatch');
  const screen = await render(
    <NavigationContainer>
      <Provider store={store}>
        <ModalContextProvider>
          <DmmFlow {...props} />
        </ModalContextProvider>
      </Provider>
    </NavigationContainer>,
    { wrapper },
  );
  const answer = (action: Exclude<GetDmmAction, 'DASHBOARD'>) => {
    const accounts = { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus };
    return act(async () => store.dispatch(global.getDmmSuccess({ payload: { action, accounts } })));
  };
  return { ...screen, dispatch: store.dispatch, actions: dispatched.mock.calls.flat(), answer };
};

const dmm = { accountId: 'a', transactionId: 't', contextId: 'c' };
const load = global.getDmmRequest({ showLoading: true });
const toCategorize = { ...dmm, isToCategorize: true, isToAddTags: false };
const toTag = { ...dmm, isToCategorize: false, isToAddTags: true };

test.each<[string, Parameters<typeof DmmFlow>[0], UnknownAction[], string, object]>([
  ['the whole flow', {}, [load], DMMPaths.DMM_DASHBOARD, {}],
  [
    'a host with a bottom bar',
    { additionalProps: { bottomBarHeight: 64 } },
    [InterfaceActions.setNativeBottomBarHeight(64), load],
    DMMPaths.DMM_DASHBOARD,
    {},
  ],
  ['a budget', { subFlow: 'R285', additionalProps: { bottomBarHeight: 0 } }, [load], DMMPaths.DMM_DASHBOARD, { subFlow: 'R285' }],
  [
    'a category to assign',
    { subFlow: 'R271', additionalProps: { dmm, bottomBarHeight: 64 } },
    [categories.setupAssignCategoryRequest(toCategorize)],
    DMMPaths.DMM_ASSIGN_CATEGORY,
    { initialContext: toCategorize, transactionId: 't' },
  ],
  [
    'tags to assign',
    { subFlow: 'R272', additionalProps: { dmm } },
    [tags.setupAssignTagsRequest(toTag)],
    DMMPaths.DMM_ADD_TAGS,
    { initialContext: toTag },
  ],
])('%s asks for what it needs and opens its page', async (_, props, requests, route, params) => {
  const { actions, getByText } = await open(props);
  expect(actions).toEqual(requests);
  getByText(route);
  expect(opened[0]).toEqual(params);
});

test('a locked dashboard leads to the host’s accounts, and opens anew once it isn’t locked', async () => {
  // The texts are looked up by their keys.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const goToAccountsTab = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined);
  const { answer, getByText, queryByText } = await open({});
  await answer(GetDmmAction.DASHBOARD_LOCKED);
  await fireEvent.press(getByText('DMM.errorModal.removeUntitledAccounts.button'));
  expect(goToAccountsTab).toHaveBeenCalledTimes(1);
  expect(queryByText(DMMPaths.DMM_DASHBOARD)).toBeNull();
  await answer(GetDmmAction.SETUP_ACCOUNT);
  getByText(DMMPaths.DMM_DASHBOARD);
});

test('the first use is told to the host, which need not answer', async () => {
  const { dispatch, getByText } = await open({});
  await act(async () => dispatch(base.updateDmmFirstUsageAfterSetupCompleted(true)));
  expect(NativeModuleFirebaseEvents?.setUserPropertyAsync).toHaveBeenCalledWith('dmm_user', 'yes');
  getByText(DMMPaths.DMM_DASHBOARD);
});

test.each([
  ['first', inAurelle, 1],
  ['second', inSolenne, 2],
])('on an iPhone the %s brand’s dashboard is drawn %3$d time(s)', async (_, wrapper, times) => {
  jest.useFakeTimers();
  await open({}, wrapper);
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(ids.size).toBe(times);
});
