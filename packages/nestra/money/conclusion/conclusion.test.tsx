import { fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { sharePdfFile } from '@vantor/core/phone';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { openVault, pass, readVault } from '#testing/openVault.tsx';
import { WithdrawMoneyConclusionPage } from './WithdrawMoneyConclusionPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));
jest.mock('@vantor/core/phone', () => ({ sharePdfFile: jest.fn() }));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const open = async (isAccountingTransfer: boolean) => {
  const page = await openVault({
    route: NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION,
    component: WithdrawMoneyConclusionPage,
    params: {
      idTransfer: 'd',
      destination: 'Main',
      transferSimulationInformation: { amount: 7, isAccountingTransfer, ...(!isAccountingTransfer && { creditVault: { id: 8 } }) },
    },
    answers: { SendTransferProof: () => ({ data: { base64Document: 'JVBERi0=' } }) },
  });
  await pass(3000);
  return page;
};
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await pass(500);
};
const PROOF = 'nestra.operations.amount.withdraw.transferProof';
const LINK = 'nestra.operations.conclusion.link';

test('money that an account has got can be proved, and followed to the bank’s app', async () => {
  const goToAccountsTab = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined as never);
  const { asked, openAboveDashboard } = await open(true);
  await press(PROOF);
  expect(asked('SendTransferProof').map(({ data }) => data)).toMatchObject([{ accountId: 1, transactionId: 'd' }]);
  expect(sharePdfFile).toHaveBeenCalledWith(PROOF, 'JVBERi0=');
  await press(LINK);
  expect([goToAccountsTab.mock.calls.length, openAboveDashboard.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  ['nestra.okButton', 5],
  [LINK, 8],
])('from money that a vault has got, "%s" leads to the vault %i', async (button, vaultId) => {
  const { nestra, dispatch, openAboveDashboard } = await open(false);
  await dispatch(readVault({ id: vaultId }));
  expect(screen.queryByText(PROOF)).toBeNull();
  await press(button);
  expect(openAboveDashboard.mock.calls[0]).toMatchObject([NestraPaths.NESTRA_MANAGE_GOAL]);
  expect(nestra().selectedVaultId).toBe(vaultId);
});
