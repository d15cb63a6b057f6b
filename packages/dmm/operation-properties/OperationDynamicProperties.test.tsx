import { render, screen, userEvent } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import type { UpcomingPaymentTechnicalDetail } from '#state/payments/types.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { OperationDynamicProperties } from './index.ts';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string) => key.split('.').at(-1), i18n: { language: 'en' } }),
}));
beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

const wrapper = inFlow({ state: stateAfter([dashboardLoaded()]) });

const technicalDetailByType: UpcomingPaymentTechnicalDetail['technicalDetailByType'] = {
  payment: { schedulingId: 88, accountSequence: 0 },
  directDebit: { authorizationNumber: 107, accountNumber: '045' },
  transfer: { accountSequence: 1 },
  creditCardPayment: { pan: '4518' },
  loanPayment: { accountNumber: '046', accountSequence: 2 },
};

test.each([
  ['Payment', 'payment', 'goToScheduledPaymentSchedule', { schedulingId: '88', accountSequence: '0' }],
  ['DirectDebit', 'directDebit', 'goToDirectDebit', { Destination: 3, AuthorizationNumber: '107', Account: '045' }],
  ['Transfer', 'transfer', 'goToTransferSchedule', { transferId: '', accountSequence: '1' }],
  ['CreditCardPayment', 'creditCardPayment', 'goToCreditCard', { accountNumber: '', pan: '4518' }],
  ['LoanPayment', 'loanPayment', 'goToAccountDetail', { accountNumber: '046', accountProduct: '', sequence: '2', tab: 0 }],
] as const)('an order of the type %s opens in the bank’s app', async (type, label, opener, payload) => {
  const open = jest.spyOn(NativeBridgeNavigation, opener).mockRejectedValue(new Error('There is no such screen'));
  await render(<OperationDynamicProperties hideTags technicalDetail={{ type, technicalDetailByType }} />, { wrapper });
  await userEvent.press(screen.getByText(label));
  expect(open.mock.calls).toEqual([[payload]]);
});

test('transactions that belong together are listed below the properties, the newest first', async () => {
  const value = ['05', '17'].map((day) => aTransaction(day, { description: `Day ${day}`, customerFacingDate: `2024-03-${day}` }));
  const draw = (list: typeof value) => (
    <OperationDynamicProperties
      hideTags
      technicalDetail={{ type: 'NoDetail' }}
      operationProperties={[
        { type: 'TransactionsHistory', label: 'History', value: list },
        { type: 'Date', label: 'Due', value: '2024-04-01T00:00:00Z' },
      ]}
    />
  );
  const { rerender } = await render(draw(value), { wrapper });
  expect(screen.getAllByText(/^Due|^01\/|^Day/).map(({ children }) => children[0])).toEqual(['Due', '01/04/2024', 'Day 17', 'Day 05']);
  expect(screen.queryByText('History')).toBeNull();
  await rerender(draw([]));
  expect(screen.queryByText('transactions')).toBeNull();
});
