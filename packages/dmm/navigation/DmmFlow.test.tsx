import { inAurelle } from '@component-factory/components/testing';
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { InterfaceActions, InterfaceReducer, UserReducer } from '@vantor/core/state';
import { Provider } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMReducer } from '#state/reducer.ts';
import { DmmFlow } from './DmmFlow.tsx';

const { categories, global, tags } = DMMActions;

const open = async (props: Parameters<typeof DmmFlow>[0]) => {
  const actions: UnknownAction[] = [];
  const reducer = combineReducers({ appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) });
  const store = configureStore({
    reducer: (state: ReturnType<typeof reducer> | undefined, action) => {
      actions.push(action);
      return reducer(state, action);
    },
  });
  actions.length = 0;
  const screen = await render(
    <Provider store={store}>
      <DmmFlow {...props} />
    </Provider>,
    { wrapper: inAurelle },
  );
  return { ...screen, store, actions };
};

const dmm = { accountId: 'a', transactionId: 't', contextId: 'c' };
const load = global.getDmmRequest({ showLoading: true });

test.each([
  ['the whole flow', {}, [load]],
  ['a host with a bottom bar', { additionalProps: { bottomBarHeight: 64 } }, [InterfaceActions.setNativeBottomBarHeight(64), load]],
  ['a budget', { subFlow: 'R285', additionalProps: { bottomBarHeight: 0 } }, [load]],
  [
    'a category to assign',
    { subFlow: 'R271', additionalProps: { dmm, bottomBarHeight: 64 } },
    [categories.setupAssignCategoryRequest({ ...dmm, isToCategorize: true, isToAddTags: false })],
  ],
  [
    'tags to assign',
    { subFlow: 'R272', additionalProps: { dmm } },
    [tags.setupAssignTagsRequest({ ...dmm, isToCategorize: false, isToAddTags: true })],
  ],
])('%s asks for what it needs', async (_, props, requests) => {
  const { actions } = await open(props);
  expect(actions.filter(({ type }) => type !== InterfaceActions.showLoading.type)).toEqual(requests);
});

test('a locked dashboard leads to the host’s accounts', async () => {
  // The texts are looked up by their keys.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const goToAccountsTab = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined);
  const { store, getByText } = await open({});
  const accounts = { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus };
  await act(async () => store.dispatch(global.getDmmSuccess({ payload: { action: GetDmmAction.DASHBOARD_LOCKED, accounts } })));
  await fireEvent.press(getByText('DMM.errorModal.removeUntitledAccounts.button'));
  expect(goToAccountsTab).toHaveBeenCalledTimes(1);
  expect(getByText('DMM.errorModal.removeUntitledAccounts.title')).toBeTruthy();
});
