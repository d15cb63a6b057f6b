import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Surroundings } from '@vantor/core/testing/inFlow.tsx';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { startFlow } from '#testing/startFlow.ts';
import { useOpenBankingConsents } from './useOpenBankingConsents.ts';

const { Active, Inactive, Loading } = DmmOpenBankingAccountStatus;
const mockShow = jest.fn();
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
jest.mock('@vantor/core/screen-kit', () => ({
  ...jest.requireActual<object>('@vantor/core/screen-kit'),
  useToast: () => ({ show: mockShow }),
}));

const readAccounts = jest.spyOn(DMMService, 'getAccounts');
const readStatus = jest.spyOn(DMMService, 'getOpenBankingAccountStatus');
const { Navigator, Screen } = createNativeStackNavigator();

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});
const pass = () => act(() => jest.advanceTimersByTimeAsync(1500));

const accountsWith = (status: DmmOpenBankingAccountStatus) => {
  const shown = { isVisibleAccount: true, isSelectedAccount: true, isActiveAccount: status === Active };
  const account = { id: 'other', name: 'Other', consentId: 'consent', status, accountType: DmmOpenBankingAccountType.DDA, ...shown };
  return { payload: { openBankingAccounts: [account], openBankingAccountsStatus: OpenBankingAccountsStatus.Success } };
};
const statusIs = (status: DmmOpenBankingAccountStatus) => ({
  payload: { openBankingAccountStatuses: [{ accountId: 'other', consentId: 'consent', status }] },
});

const Page = () => {
  useOpenBankingConsents();
  return null;
};
const open = async (...actions: UnknownAction[]) => {
  const { store } = startFlow(undefined, actions);
  await render(
    <Surroundings store={store}>
      <Navigator>
        <Screen name="page" component={Page} />
      </Navigator>
    </Surroundings>,
  );
  for (let step = 0; step < 8; step += 1) await pass();
};

test.each([
  [Active, 1],
  [Inactive, 0],
])('a consent that ends up %s is followed until then, and told of %d times', async (status, times) => {
  readAccounts.mockResolvedValueOnce(accountsWith(Loading)).mockResolvedValue(accountsWith(status));
  readStatus.mockResolvedValueOnce(statusIs(Loading)).mockRejectedValueOnce({ message: 'no network' }).mockResolvedValue(statusIs(status));
  await open();
  expect(readStatus).toHaveBeenCalledTimes(3);
  expect(readAccounts).toHaveBeenCalledTimes(2);
  expect(mockShow).toHaveBeenCalledTimes(times);
});

test.each([
  ['ended while the accounts still say that it is being given', Inactive, () => readAccounts.mockResolvedValue(accountsWith(Loading)), 0],
  ['was renewed while the accounts can’t be read', Active, () => readAccounts.mockRejectedValue({ message: 'no network' }), 1],
])('a consent that %s is looked at every three seconds, and told once', async (_, status, arrange, times) => {
  readAccounts.mockResolvedValueOnce(accountsWith(Loading));
  arrange();
  readStatus.mockResolvedValue(statusIs(status));
  await open();
  expect([readStatus.mock.calls.length, mockShow.mock.calls.length]).toEqual([5, times]);
});

test('a consent that is known to be given is followed, though the page’s first read failed', async () => {
  readAccounts.mockRejectedValueOnce({ message: 'no network' }).mockResolvedValue(accountsWith(Active));
  readStatus.mockResolvedValue(statusIs(Active));
  await open(DMMActions.accounts.getAccountsSuccess(accountsWith(Loading)));
  expect([readStatus.mock.calls.length, mockShow.mock.calls.length]).toEqual([1, 1]);
});
