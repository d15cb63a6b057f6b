import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { settle } from '@vantor/core/testing';
import { omit } from 'es-toolkit';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { TermsAndConditionsPage } from './TermsAndConditionsPage.tsx';

jest.mock('react-i18next', () => ({
  I18nextProvider: ({ children }: { children: unknown }) => children,
  useTranslation: () => ({ t: (key: string) => key, i18n: {} }),
}));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const TEXTS = 'nestra.onboarding.termsAndConditions';
const account = { id: 4, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: false };
const initOperation = { accountsInformation: [{ account }], anyAccountSubscribed: false, blockingReasons: [] };
const Page = () => (
  <BusinessUIProviderSwitch>
    <TermsAndConditionsPage />
  </BusinessUIProviderSwitch>
);

interface Service {
  /** What each acceptance is answered. */
  acceptances?: (boolean | 'Down')[];
  subscription?: object;
  authenticationType?: string;
}

/** The customer reads the terms to the end, accepts them and confirms with a code. */
const subscribe = async ({ acceptances = [true], subscription = {}, authenticationType = 'Sms' }: Service) => {
  const page = await openPage({
    route: NestraPaths.NESTRA_TERMS_AND_CONDITIONS,
    component: Page,
    actions: [NestraActions.getInitOperationSuccess({ initOperation })],
    answers: {
      GetDocument: () => ({ data: { base64Document: 'JVBERi0=' } }),
      SetDocumentAsAccepted: () => {
        const accepted = acceptances.shift() ?? false;
        return accepted === 'Down' ? Promise.reject(accepted) : { data: { documentsStatus: [{ accepted }] } };
      },
      AliasAuthenticationType: () => ({ data: { authenticationType } }),
      AliasAuthenticationMessage: () => ({ data: { labelToDisplay: '9** *** 412', multiChannelPositions: ['1', '3', '6'] } }),
      SubscribeService: () => ({ data: subscription }),
    },
  });
  const wait = () => act(() => settle(50));
  const tell = (type: string, percentage: number) => {
    const payload = { pages: { current: 1, total: 1 }, scroll: { percentage, position: '0', total: 900 } };
    return fireEvent(screen.getByTestId('webview'), 'message', { nativeEvent: { data: JSON.stringify({ type, payload }) } });
  };
  // Without the application's layers what explains the page stands in it, and so covers itself.
  await fireEvent.press(screen.getByText(`${TEXTS}.overlay.button`, { includeHiddenElements: true }));
  await screen.findByTestId('webview');
  await tell('ON_LOAD', 0);
  await tell('IDLE', 100);
  await fireEvent.press(screen.getByText(`${TEXTS}.confirmation.continue`));
  const code = await screen.findByLabelText(/^authenticatorBlock\.(sms|multichannel)\.title/, {}, { timeout: 3000 });
  await fireEvent.changeText(code, authenticationType === 'Sms' ? '1234567' : '482');
  const confirm = async () => {
    await fireEvent.press(await screen.findByText('authenticatorBlock.confirm'));
    await wait();
  };
  await confirm();
  return { ...page, confirm };
};

const DONE = { success: true, status: 'OK' };

test.each([
  ['Sms', { token: '1234567' }],
  ['MultiChannelPositions', { multiChannelPositions: ['4', '8', '2'] }],
])('who has accepted and confirmed with %s gets a dashboard; an acceptance that failed is sent anew', async (authenticationType, code) => {
  const { asked, nestra, openAlone } = await subscribe({ acceptances: ['Down', true], subscription: DONE, authenticationType });
  await waitFor(() => expect(openAlone).toHaveBeenCalledWith(NestraPaths.NESTRA_DASHBOARD, { isFirstTime: true }));
  expect(asked('SetDocumentAsAccepted')).toHaveLength(2);
  const request = { accountId: 4, nestraMainAccountId: 4, authenticationType, hasAcceptedDocumentation: true, ...code };
  expect(asked('SubscribeService').map(({ data }) => omit(data, ['metadata']))).toEqual([request]);
  expect(nestra().accounts[0]?.hasNestra).toBe(true);
});

test.each<[string, Service, string]>([
  ['terms that don’t count as accepted', { acceptances: [false, false, true] }, 'SetDocumentAsAccepted'],
  ['a refused subscription', { subscription: { success: false, status: 'ERROR' } }, 'SubscribeService'],
])('the customer is told of %s, and can confirm again', async (_, service, operation) => {
  const { asked, openAlone, nestra, confirm } = await subscribe(service);
  const before = asked(operation).length;
  await fireEvent.press(await screen.findByText('authenticatorBlock.error.continueButton'));
  await confirm();
  expect(asked(operation)).toHaveLength(before + 1);
  expect([openAlone.mock.calls, nestra().accounts[0]?.hasNestra]).toEqual([[], false]);
});

test('after an unclear answer the flow starts anew, to show what became of it', async () => {
  const { asked } = await subscribe({ subscription: { success: true, status: 'PROCESSING' } });
  await fireEvent.press(await screen.findByText(`${TEXTS}.unknownOutcome.button`));
  expect([asked('SubscribeService').length, asked('Init').length]).toEqual([1, 1]);
});
