import { inAurelle } from '@component-factory/components/testing';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMService } from '#service/DMMService.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { stateAfter } from '#testing/stateAfter.ts';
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

test.each([
  [Active, 1],
  [Inactive, 0],
])('a consent that ends up %s is followed until then, and told of %d times', async (status, times) => {
  readAccounts.mockResolvedValueOnce(accountsWith(Loading)).mockResolvedValue(accountsWith(status));
  readStatus.mockResolvedValueOnce(statusIs(Loading)).mockRejectedValueOnce({ message: 'no network' }).mockResolvedValue(statusIs(status));
  await render(
    <Navigator>
      <Screen name="page" component={Page} />
    </Navigator>,
    { wrapper: inFlow({ state: stateAfter([]), wrapper: inAurelle }) },
  );
  for (let step = 0; step < 8; step += 1) await pass();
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
  await render(
    <Navigator>
      <Screen name="page" component={Page} />
    </Navigator>,
    { wrapper: inFlow({ state: stateAfter([]), wrapper: inAurelle }) },
  );
  for (let step = 0; step < 8; step += 1) await pass();
  expect([readStatus.mock.calls.length, mockShow.mock.calls.length]).toEqual([5, times]);
});
