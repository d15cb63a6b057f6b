import { fireEvent, screen } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { ErrorHub } from '@vantor/core/errors';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import type { MoneySlot } from '#records/types.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { ConfirmationScreenOperations } from './ConfirmationScreenOperations.tsx';
import { ConfirmationScreenRules } from './ConfirmationScreenRules.tsx';
import { toProof } from './toProof.ts';
import { toSideText } from './toSideText.ts';
import type { RuleTerms, TransferConfirmation } from './types.ts';
import { useSimulation } from './useSimulation.ts';

jest.mock('react-i18next', () => ({
  I18nextProvider: ({ children }: { children: unknown }) => children,
  useTranslation: () => ({ t: (key: string, values?: object) => `${key}${Object.values(values ?? {}).join()}`, i18n: {} }),
}));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const vault = { isAccount: false, id: 5, name: 'Boat', image: '' } as MoneySlot;
const account = { isAccount: true, id: 1, name: 'Main', accountNumber: '1' } as MoneySlot;
const information = { amount: 10, isAccountingTransfer: true };
const AliasAuthenticationType = () => ({ data: { authenticationType: 'None' } });
const confirm = async () => {
  await fireEvent.press(screen.getByText('authenticatorBlock.confirm', { includeHiddenElements: true }));
  await pass(600);
};

const openTransfer = async (ExecuteTransfer: Answers[string], changes?: Partial<TransferConfirmation>) => {
  const page = await openVault({
    component: () => (
      <BusinessUIProviderSwitch>
        <ConfirmationScreenOperations isAdd source={account} destination={vault} transferSimulationInformation={information} {...changes} />
      </BusinessUIProviderSwitch>
    ),
    answers: { AliasAuthenticationType, ExecuteTransfer },
  });
  await pass(600);
  return page;
};
const noted = { success: true, creditTransactionHistory: { id: 'c', vaultId: 9 }, debitTransactionHistory: { id: 'd', vaultId: 5 } };
const withdrawal = { isAdd: false, source: vault, destination: account, shouldUpdateVault: true };

test('added money leads to its vault, which shows it', async () => {
  const { openAboveDashboard, asked } = await openTransfer(() => sleep(1000).then(() => ({ data: noted })));
  for (const _press of [1, 2]) await confirm();
  await pass(500);
  expect(asked('Init')).toHaveLength(1); // for the account's balance
  expect(asked('ExecuteTransfer').map(({ data }) => data)).toMatchObject([{ authenticationType: 'None' }]);
  const toastMessage = 'nestra.operations.confirmation.add.toast10,00';
  expect(openAboveDashboard.mock.calls).toEqual([
    [Paths.NESTRA_MANAGE_GOAL, { toastMessage, animationTransferProps: { playAnimation: true } }],
  ]);
});

test.each([
  [2, 1],
  [10, 0],
])('what is told is the amount that moved: %d', async (amount, notices) => {
  const { openAboveDashboard } = await openTransfer(() => ({ data: { success: true, creditTransactionHistory: { amount } } }));
  await confirm();
  expect(openAboveDashboard.mock.calls).toMatchObject([
    [Paths.NESTRA_MANAGE_GOAL, { toastMessage: expect.stringContaining(`${amount},00`) }],
  ]);
  expect(screen.queryAllByText(/otherAmount2,00,10,00/)).toHaveLength(notices);
});

test('a goal’s name reads as it was typed', async () => {
  await openTransfer(() => ({ data: noted }), { destination: { ...vault, name: 'Ann <b>& Ben' } });
  expect(screen.getByLabelText(/subtitleAnn <b>& Ben/)).toBeTruthy();
});

test('withdrawn money leads to its conclusion, however long its vault takes to be read', async () => {
  const { navigate, asked } = await openTransfer(() => ({ data: noted }), withdrawal);
  await confirm();
  expect(navigate).not.toHaveBeenCalled();
  await pass(5000);
  expect(asked('GetVaultList').map(({ data }) => data)).toMatchObject([{ vaultId: 5 }]);
  expect(navigate.mock.calls).toMatchObject([
    [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION, { idTransfer: 'd', destination: 'Main' }],
  ]);
});

test.each([
  ['gives', { source: { ...vault, id: 6 } }],
  ['takes', { ...withdrawal, destination: { ...vault, id: 6 } }],
] as const)('a vault that %s money for another is read again', async (_, sides) => {
  const { asked } = await openTransfer(() => ({ data: noted }), sides);
  await confirm();
  expect(asked('GetVaultList').map(({ data }) => data)).toContainEqual(expect.objectContaining({ vaultId: 6 }));
  expect(asked('Init')).toEqual([]);
});

test('money for a new goal selects the vault that it has created', async () => {
  const { navigate, nestra } = await openTransfer(() => ({ data: noted }), {
    newVaultProps: { name: 'Boat', category: '1' },
    shouldUpdateVault: true,
  });
  await confirm();
  await pass(5000);
  expect(nestra().selectedVaultId).toBe(9);
  expect(navigate.mock.calls).toEqual([[Paths.NESTRA_DECIDE_LATER_CONCLUSION, { amount: 10, name: 'Boat' }]]);
});

test('a refused transfer can be confirmed again; one that may be done leads to the movements', async () => {
  const answers = [() => Promise.reject('ExecutionFailed'), () => ({ data: {} })];
  const { asked, openAboveDashboard } = await openTransfer(() => answers.shift()?.() ?? {});
  await confirm();
  await fireEvent.press(screen.getByText('authenticatorBlock.error.continueButton'));
  await pass(1000);
  for (const _press of [1, 2]) await confirm();
  expect(asked('ExecuteTransfer')).toHaveLength(2);
  expect(openAboveDashboard).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('nestra.unknownOutcome.button'));
  expect(openAboveDashboard).toHaveBeenCalledWith(Paths.NESTRA_MANAGE_GOAL, { animationTransferProps: { playAnimation: true } });
});

test('of an operation that the service has lost the flow tells, not the authentication', async () => {
  const postError = jest.spyOn(ErrorHub, 'postError');
  const { asked } = await openTransfer(() => Promise.reject('NoProcessInCache'));
  await confirm();
  expect(asked('ExecuteTransfer')).toHaveLength(1);
  expect(postError.mock.calls).toMatchObject([['error', { name: 'NoProcessInCache' }]]);
  expect(screen.queryByText('authenticatorBlock.error.continueButton')).toBeNull();
});

const terms: RuleTerms = {
  accountId: 1,
  vaultId: 5,
  amount: 25,
  ruleType: 'Custom',
  periodicityType: 'Monthly',
  firstTransferDate: '2027-01-04T00:00:00.000Z',
};
const RulePage = () => {
  const simulation = useSimulation(terms);
  return (
    <BusinessUIProviderSwitch>
      <ConfirmationScreenRules
        transactionType="ScheduleTransfer"
        headerTitle="Rule"
        date={terms.firstTransferDate}
        frequency="MONTH"
        amount={terms.amount}
        simulation={simulation}
        handleValidateAndDoTransfer={async () => true}
      />
    </BusinessUIProviderSwitch>
  );
};

test('a rule is confirmed once its costs are known, which can be asked again', async () => {
  const simulations = [
    () => Promise.reject('Down'),
    () => ({ data: { information: { creditVault: { id: 6 } } } }),
    () => sleep(1000).then(() => ({ data: { information: { commissions: 0.5, creditVault: { id: 5 } } } })),
  ];
  const { asked, nestra } = await openVault({
    component: RulePage,
    answers: {
      AliasAuthenticationType,
      InitTransferContext: () => ({ data: {} }),
      ScheduleTransferSimulation: () => simulations.shift()?.() ?? {},
    },
  });
  for (const _try of [1, 2]) {
    await pass(500);
    await fireEvent.press(screen.getByText('nestra.tryAgain'));
  }
  await pass(500);
  expect(asked('AliasAuthenticationType')).toEqual([]);
  await pass(1500);
  expect(asked('AliasAuthenticationType')).toHaveLength(1);
  expect(screen.getByLabelText('nestra.operationCosts0,50')).toBeTruthy();
  expect(asked('ScheduleTransferSimulation')[0]?.data).not.toHaveProperty('vaultId');
  expect(nestra().selectedVaultId).toBe(5);
});

test.each([
  ['an account without a name of its own', { ...account, name: 'CONTA A ORDEM' }, '0451 2087 3310'],
  ['an account', account, 'Main'],
  ['a vault, whatever its name', { ...vault, name: 'CONTA A ORDEM' }, 'CONTA A ORDEM'],
])('the card names %s', (_, slot, name) => expect(toSideText(slot as MoneySlot, '045120873310')).toBe(name));

const answers = {
  Sms: { secondsLeftToEnableResend: 0, userAnswer: '1234567' },
  MultiChannelPositions: { userAnswer: '407' },
  BioFaceId: { result: true, biometricGuid: 'guid' },
} as const;
test.each([
  ['Sms', { token: '1234567' }],
  ['MultiChannelPositions', { multiChannelPositions: ['4', '0', '7'] }],
  ['BioFaceId', { biometricGuid: 'guid' }],
  ['None', {}],
] as const)('the service is told what was answered to %s, and nothing else', (credentialType, proof) =>
  expect(toProof({ credentialType, result: answers })).toEqual({ authenticationType: credentialType, ...proof }),
);
