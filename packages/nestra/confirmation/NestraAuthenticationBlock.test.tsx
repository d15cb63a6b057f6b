import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { type Answers, settle } from '@vantor/core/testing';
import { useState } from 'react';
import { Text } from 'react-native';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { readVault } from '#testing/openVault.tsx';
import { NestraAuthenticationBlock } from './NestraAuthenticationBlock.tsx';

jest.mock('react-i18next', () => ({
  I18nextProvider: ({ children }: { children: unknown }) => children,
  useTranslation: () => ({ t: (key: string) => key, i18n: {} }),
}));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const onError = jest.fn();
afterEach(() => onError.mockClear());
const getReady = jest.fn(async () => {});

/** What is confirmed is only known after a while. */
const Page = () => {
  const [isKnown, setIsKnown] = useState(false);
  return (
    <BusinessUIProviderSwitch>
      <Text onPress={() => setIsKnown(true)}>Known</Text>
      <NestraAuthenticationBlock
        transactionType="DomesticTransfer"
        transactionAmount={20}
        getReady={getReady}
        showPlaceholderButton={!isKnown}
        onValidate={async () => true}
        onError={onError}
      />
    </BusinessUIProviderSwitch>
  );
};

const open = async (haveNestra: boolean, AliasAuthenticationMessage: () => object | Promise<object>, answers?: Answers) => {
  const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra };
  const initOperation = { accountsInformation: [{ account }], anyAccountSubscribed: haveNestra, blockingReasons: [] };
  const page = await openPage({
    route: NestraPaths.NESTRA_RULES_ADD_RULES,
    component: Page,
    actions: [NestraActions.getInitOperationSuccess({ initOperation })],
    answers: { AliasAuthenticationType: () => ({ data: { authenticationType: 'Sms' } }), AliasAuthenticationMessage, ...answers },
  });
  await act(() => settle());
  return page;
};

test('the service is asked once it is known what is confirmed, for the account that is selected by then', async () => {
  const { asked, store } = await open(true, () => ({ data: { labelToDisplay: '9** *** 412' } }));
  expect(asked('AliasAuthenticationType')).toEqual([]);
  await act(async () => store.dispatch(NestraActions.updateAccountIdSelected(5)));
  for (const _press of [1, 2]) await fireEvent.press(screen.getByText('Known'));
  await act(() => settle());
  expect(asked('AliasAuthenticationType').map(({ data }) => data)).toMatchObject([{ transaction: 'DomesticTransfer' }]);
  const challenge = { transaction: 'DomesticTransfer', credentialType: 'Sms', transactionAmount: 20, accountId: 5 };
  expect(asked('AliasAuthenticationMessage').map(({ data }) => data)).toMatchObject([challenge]);
});

test('who leaves while what they confirm is got ready is sent no code', async () => {
  let end: () => void = () => undefined;
  getReady.mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  const { asked, unmount } = await open(true, () => ({}));
  await fireEvent.press(screen.getByText('Known'));
  await act(() => settle());
  expect(getReady).toHaveBeenCalled();
  await unmount();
  end();
  await settle();
  expect(asked('AliasAuthenticationMessage')).toEqual([]);
});

test.each([
  ['on the dashboard', true, 1],
  ['where they are, without a dashboard', false, 0],
])('after a lost operation the customer goes on %s', async (_, haveNestra, times) => {
  const { openAlone } = await open(haveNestra, () => Promise.reject('NoProcessInCache'));
  await fireEvent.press(screen.getByText('Known'));
  await fireEvent.press(await screen.findByText('authenticatorBlock.error.continueButton'));
  const lost = expect.objectContaining({ code: 'NoProcessInCache' });
  await waitFor(() => expect(onError).toHaveBeenLastCalledWith(lost), { timeout: 10_000 });
  expect(openAlone).toHaveBeenCalledTimes(times);
});

test.each([
  ['stays with a vault that is still there', [{ id: 5 }], 0],
  ['leaves a vault that was closed on another device', [], 1],
])('who has read a refusal %s', async (_, data, times) => {
  const refuse = () => Promise.reject('ExecutionFailed');
  const { openAlone, dispatch, asked } = await open(true, refuse, { GetVaultList: () => ({ data }) });
  await dispatch(readVault({ id: 5 }), NestraActions.updateVaultIdSelected(5));
  await fireEvent.press(screen.getByText('Known'));
  await fireEvent.press(await screen.findByText('authenticatorBlock.error.continueButton'));
  await waitFor(() => expect(asked('GetVaultList')).toHaveLength(1));
  await act(() => settle());
  expect(openAlone).toHaveBeenCalledTimes(times);
});
