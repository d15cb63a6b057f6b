import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { sharePdfFile } from '@vantor/core/phone';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import * as v from 'valibot';
import type { VaultEvent } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { initReply } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { openVault, pass } from '#testing/openVault.tsx';
import { TransferDetailsPage } from './TransferDetailsPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string) => key.replace('nestra.manageGoal.transferDetails.', '') }),
}));
jest.mock('@vantor/core/phone', () => ({ sharePdfFile: jest.fn() }));
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(sharePdfFile).mockReset();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const NAMES = ['origin', 'destination', 'movementDate', 'releaseDate', 'valueDate'];
const open = (
  eventType: VaultEvent['eventType'],
  movement: Partial<VaultEvent['transactionHistory']>,
  brand?: typeof inAurelle,
  answers?: Answers,
) => {
  const transactionHistory = { id: '7', amount: 12.5, valueDate: '2026-12-21T00:00:00Z', releaseDate: '2026-12-22T00:00:00Z', ...movement };
  const item = { id: 'e', date: '2026-12-20T00:00:00Z', eventType, description: 'Event', parameters: ['Piano'], transactionHistory };
  return openVault({ route: NestraPaths.NESTRA_TRANSFER_DETAILS, component: TransferDetailsPage, params: { item }, brand, answers });
};
const shown = () =>
  screen.queryAllByText(new RegExp(`^(${NAMES.join('|')}|Main|Boat|Piano|[\\d/]{10}|[+-])$`)).map(({ props }) => String(props.children));

const dates = ['movementDate', '20/12/2026', 'releaseDate', '22/12/2026', 'valueDate', '21/12/2026'];
const day = dates.slice(0, 2);
describe.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('the %s brand tells of', (_, brand) => {
  test.each([
    ['CreditExternalTransfer', 'Credit', ['+', 'origin', 'Main', 'destination', 'Boat', ...dates]],
    ['DebitExternalTransfer', 'Debit', ['-', 'origin', 'Boat', 'destination', 'Main', ...dates]],
    ['SalaryDayReceived', 'Credit', ['+', 'origin', 'Main', 'destination', 'Boat', ...dates]],
    ['CreditInternalTransfer', 'Credit', ['+', 'origin', 'Piano', 'destination', 'Boat', ...day]],
    ['CreditBalanceConciliation', 'Credit', ['+', 'origin', 'Main', ...day]],
  ] as const)('%s', async (eventType, operation, expected) => {
    await open(eventType, { operation }, brand);
    expect(shown()).toEqual(expected);
    expect(screen.queryByText('transferProof')).toBeNull();
  });
});

test.each([
  ['first', inAurelle, []],
  ['second', inSolenne, ['origin', 'Boat', 'destination', 'Main', ...dates]],
])('the %s brand tells of a rule without a movement what it does', async (_, brand, expected) => {
  await open('SalaryDayReceived', { id: '' }, brand);
  expect(shown()).toEqual(expected);
});

test('money that went to another account than the vaults’ own names that one', async () => {
  const accountsInformation = ['Main', 'Joint'].map((name, index) => ({
    account: { id: index + 1, name, accountNumber: name, currency: 'EUR', haveNestra: index === 0 },
  }));
  const transactionHistory = { id: '7', operation: 'Debit', amount: 41 } as const;
  const parameters = ['Joint'];
  await openPage({
    route: NestraPaths.NESTRA_TRANSFER_DETAILS,
    component: TransferDetailsPage,
    params: { item: { id: 'e', date: '', eventType: 'DebitExternalTransfer', description: '', parameters, transactionHistory } },
    actions: [NestraActions.getInitOperationSuccess({ initOperation: v.parse(initReply, { accountsInformation }) })],
  });
  expect([screen.queryByText('Joint'), screen.queryByText('Main')]).toEqual([expect.anything(), null]);
});

describe('the proof', () => {
  const openWithProof = (SendTransferProof: Answers[string]) =>
    open('DebitExternalTransfer', { hasProof: true }, inAurelle, { SendTransferProof });
  const press = async (text: string) => {
    await fireEvent.press(screen.getByText(text));
    await pass(500);
  };

  test('can be asked for again after a failure', async () => {
    const documents = ['', 'JVBERi0='];
    const { asked } = await openWithProof(() => ({ data: { base64Document: documents.shift() } }));
    await press('transferProof');
    expect(sharePdfFile).not.toHaveBeenCalled();
    await press('nestra.tryAgain');
    expect(jest.mocked(sharePdfFile).mock.calls).toEqual([['transferProof', 'JVBERi0=']]);
    expect(asked('SendTransferProof').map(({ data }) => [data['accountId'], data['transactionId']])).toEqual([
      [1, '7'],
      [1, '7'],
    ]);
    expect(screen.getByText('transferProof')).toBeTruthy();
  });

  test('isn’t shared above another page', async () => {
    const { unmount } = await openWithProof(async () => {
      await sleep(1000);
      return { data: { base64Document: 'JVBERi0=' } };
    });
    await press('transferProof');
    await unmount();
    await pass(1000);
    expect(sharePdfFile).not.toHaveBeenCalled();
  });
});
