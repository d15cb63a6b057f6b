import { fireEvent, screen } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { DecideLaterConfirmationRecurringTransferPage } from './DecideLaterConfirmationRecurringTransferPage.tsx';

jest.mock('react-i18next', () => ({
  I18nextProvider: ({ children }: { children: unknown }) => children,
  useTranslation: () => ({ t: (key: string) => key, i18n: {} }),
}));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const params = { name: 'Someday', frequency: 'WEEK', date: '2027-01-04T00:00:00.000Z', amount: 25 } as const;
const Page = () => (
  <BusinessUIProviderSwitch>
    <DecideLaterConfirmationRecurringTransferPage />
  </BusinessUIProviderSwitch>
);

test.each([
  ['to its conclusion, with its goal selected', { id: 9 }, 9, [[Paths.NESTRA_DECIDE_LATER_CONCLUSION, params]], []],
  ['to the dashboard when nobody tells its goal', undefined, 5, [], [[Paths.NESTRA_DASHBOARD, undefined]]],
])('a new rule leads %s', async (_, creditVault, selectedVaultId, conclusion, dashboard) => {
  const { asked, nestra, navigate, openAlone } = await openVault({
    route: Paths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER,
    component: Page,
    params,
    answers: {
      AliasAuthenticationType: () => ({ data: { authenticationType: 'None' } }),
      InitTransferContext: () => ({ data: {} }),
      ScheduleTransferSimulation: () => ({ data: { information: {} } }),
      CreateRecurringScheduleTransfer: () => ({ data: { success: true, status: 'OK', creditVault } }),
    },
  });
  await pass(1000);
  await fireEvent.press(screen.getByText('authenticatorBlock.confirm', { includeHiddenElements: true }));
  await pass(6000);
  const [request] = asked('CreateRecurringScheduleTransfer');
  expect(request?.data).toMatchObject({ amount: 25, newVaultInformation: { description: 'Someday', category: 'DECIDE_LATER' } });
  expect(request?.data).not.toHaveProperty('vaultId');
  expect([navigate.mock.calls, openAlone.mock.calls, nestra().selectedVaultId]).toEqual([conclusion, dashboard, selectedVaultId]);
});
