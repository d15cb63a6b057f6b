import { fireEvent, screen } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { lateOutcomes } from '@vantor/core/api';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import type { MoneySlot } from '#records/types.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { NestraService } from '#service/NestraService.ts';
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
  lateOutcomes.clear();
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

const InitTransferContext = () => ({ data: {} });
const ExecuteTransferSimulation: Answers[string] = () => ({ data: { information } });

const openTransfer = async (ExecuteTransfer: Answers[string], changes?: Partial<TransferConfirmation>, answers?: Answers) => {
  const page = await openVault({
    component: () => (
      <BusinessUIProviderSwitch>
        <ConfirmationScreenOperations isAdd source={account} destination={vault} transferSimulationInformation={information} {...changes} />
      </BusinessUIProviderSwitch>
    ),
    answers: { AliasAuthenticationType, InitTransferContext, ExecuteTransferSimulation, ExecuteTransfer, ...answers },
  });
  await pass(600);
  return page;
};
const added = { success: true, creditTransactionHistory: { id: 'c', vaultId: 5, amount: 10 } };
const withdrawn = { success: true, debitTransactionHistory: { id: 'd', vaultId: 5, amount: 10 } };
const withdrawal = { isAdd: false, source: vault, destination: account, shouldUpdateVault: true };

test('added money leads to its vault, which shows it', async () => {
  const { openAboveDashboard, asked } = await openTransfer(() => sleep(1000).then(() => ({ data: added })));
  for (const _press of [1, 2]) await confirm();
  await pass(500);
  expect(asked('ExecuteTransfer').map(({ data }) => data)).toMatchObject([{ authenticationType: 'None' }]);
  const toastMessage = 'nestra.operations.confirmation.add.toast10,00';
  expect(openAboveDashboard.mock.calls).toEqual([
    [Paths.NESTRA_MANAGE_GOAL, { toastMessage, animationTransferProps: { playAnimation: true } }],
  ]);
});

test.each([
  ['of another amount', { creditTransactionHistory: { vaultId: 5, amount: 2 } }],
  ['into another vault', { creditTransactionHistory: { vaultId: 9, amount: 10 } }],
  ['out of the vault', withdrawn],
])('a transfer %s is never told as the one that was confirmed', async (_, data) => {
  const { openAboveDashboard, openAlone } = await openTransfer(() => ({ data: { success: true, ...data } }));
  await confirm();
  expect([openAboveDashboard.mock.calls.length, openAlone.mock.calls.length]).toEqual([0, 1]);
  expect(screen.getByText(/otherTransfer/)).toBeTruthy();
});

test('money moves at the costs that were shown, or they are shown first', async () => {
  const dearer = () => ({ data: { information: { ...information, commissions: 1 } } });
  const { asked, openAboveDashboard } = await openTransfer(() => ({ data: added }), {}, { ExecuteTransferSimulation: dearer });
  await confirm();
  expect(asked('ExecuteTransfer')).toEqual([]);
  expect(screen.getByLabelText('nestra.operationCosts1,00', { includeHiddenElements: true })).toBeTruthy();
  await fireEvent.press(screen.getByText('authenticatorBlock.error.continueButton'));
  await pass(1000);
  await confirm();
  expect(openAboveDashboard).toHaveBeenCalledTimes(1);
});

test('nothing moves while an earlier question may still change what the service holds ready', async () => {
  const { asked } = await openTransfer(
    () => ({ data: added }),
    {},
    { InitChangeRecurringScheduleTransfer: () => sleep(20_000).then(() => ({})) },
  );
  void NestraService.initChangeRecurringSchedule({ accountId: 1, vaultId: 5, ruleType: 'Custom' }).catch(() => {});
  await confirm();
  expect(lateOutcomes.size).toBe(1); // that it isn't made, for who closes the module now
  await pass(15_000);
  expect(screen.getByText('nestra.lateOutcome.unchanged')).toBeTruthy();
  await fireEvent.press(screen.getByText('authenticatorBlock.error.continueButton'));
  await pass(1000);
  await confirm();
  expect(asked('ExecuteTransfer')).toEqual([]);
  await pass(5000);
  expect(asked('ExecuteTransfer')).toHaveLength(1);
});

describe('what is confirmed is got ready once more', () => {
  /** The service refuses each of these steps once, in this order. */
  const open = async (authenticationType: string, refused: string[]) => {
    const order: string[] = [];
    const answer = (name: string, data: object) => () => {
      order.push(name);
      if (refused[0] !== name) return { data };
      refused.shift();
      return Promise.reject('AuthenticationCodeExpired');
    };
    const page = await openTransfer(
      answer('transfer', added),
      {},
      {
        AliasAuthenticationType: () => ({ data: { authenticationType } }),
        InitTransferContext: answer('context', {}),
        ExecuteTransferSimulation: answer('simulation', { information }),
        AliasAuthenticationMessage: answer('code', { labelToDisplay: '9** *** 412' }),
      },
    );
    return { ...page, order };
  };
  const closeError = async () => {
    await fireEvent.press(screen.getByText('authenticatorBlock.error.continueButton'));
    await pass(1000);
  };
  const type = async () => {
    await fireEvent.changeText(screen.getByLabelText(/^authenticatorBlock\.sms\.title/), '1234567');
    await confirm();
  };
  const askForCode = async () => {
    await fireEvent.press(screen.getByText('authenticatorBlock.sms.resend'));
    await pass(500);
  };

  test('right before it is made, where no code is asked for', async () => {
    const { order, openAboveDashboard } = await open('None', ['transfer']);
    await confirm();
    await closeError();
    await confirm();
    const once = ['context', 'simulation', 'transfer'];
    expect(order).toEqual([...once, ...once]);
    expect(openAboveDashboard).toHaveBeenCalledTimes(1);
  });

  test('right before each code, which counts for what is ready by then', async () => {
    const { order, openAboveDashboard } = await open('Sms', ['transfer']);
    await type();
    await closeError();
    await askForCode();
    await type();
    const once = ['context', 'simulation', 'code', 'transfer'];
    expect(order).toEqual([...once, ...once]);
    expect(openAboveDashboard).toHaveBeenCalledTimes(1);
  });

  test('for the code that was there, when another one couldn’t be had', async () => {
    const { order, openAboveDashboard } = await open('Sms', ['transfer', 'simulation']);
    await type();
    await closeError();
    await askForCode();
    await closeError();
    await type();
    expect(order.slice(4)).toEqual(['context', 'simulation', 'context', 'simulation', 'transfer']);
    expect(openAboveDashboard).toHaveBeenCalledTimes(1);
  });
});

test('a goal’s name reads as it was typed', async () => {
  await openTransfer(() => ({ data: added }), { destination: { ...vault, name: 'Ann <b>& Ben' } });
  expect(screen.getByLabelText(/subtitleAnn <b>& Ben/)).toBeTruthy();
});

test('withdrawn money leads to its conclusion, however long its vault takes to be read, and also where debits are signed', async () => {
  const signed = { ...withdrawn.debitTransactionHistory, amount: -10 };
  const { navigate, asked } = await openTransfer(() => ({ data: { success: true, debitTransactionHistory: signed } }), withdrawal);
  await confirm();
  expect(navigate).not.toHaveBeenCalled();
  await pass(5000);
  expect(asked('GetVaultList').map(({ data }) => data)).toMatchObject([{ vaultId: 5 }]);
  expect(navigate.mock.calls).toMatchObject([
    [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION, { idTransfer: 'd', destination: 'Main' }],
  ]);
});

test.each([
  ['gives', added, { source: { ...vault, id: 6 } }],
  ['takes', withdrawn, { ...withdrawal, destination: { ...vault, id: 6 } }],
] as const)('a vault that %s money for another is read again', async (_, data, sides) => {
  const { asked } = await openTransfer(() => ({ data }), sides);
  await confirm();
  expect(asked('GetVaultList').map(({ data }) => data)).toContainEqual(expect.objectContaining({ vaultId: 6 }));
});

test('money for a new goal selects the vault that it has created', async () => {
  const created = { success: true, creditTransactionHistory: { vaultId: 9 } };
  const { navigate, nestra } = await openTransfer(() => ({ data: created }), {
    newVaultProps: { name: 'Boat', category: '1' },
    shouldUpdateVault: true,
  });
  await confirm();
  await pass(5000);
  expect(nestra().selectedVaultId).toBe(9);
  expect(navigate.mock.calls).toEqual([[Paths.NESTRA_DECIDE_LATER_CONCLUSION, { amount: 10, name: 'Boat' }]]);
});

test('a session that has ended is told in words, before the change and after it', async () => {
  const end = () => Promise.reject('SessionEnded');
  const simulations = [end];
  const isTold = () => screen.queryByText('nestra.errorMessage.noProcessInCache.title. nestra.lateOutcome.unchanged') !== null;
  await openTransfer(end, {}, { ExecuteTransferSimulation: () => simulations.shift()?.() ?? { data: { information } } });
  for (const _try of [1, 2]) {
    await confirm();
    expect(isTold()).toBe(true);
    await fireEvent.press(screen.getByText('authenticatorBlock.error.continueButton'));
    await pass(1000);
  }
});

test.each([
  ['CODEAUTHINVALID', 'shared.security.smsError'],
  ['CODEAUTHEXPIRE', 'nestra.errorMessage.codeExpired'],
])('of a code the customer hears what is wrong, also where the service says no more than %s', async (status, text) => {
  await openTransfer(() => ({ data: { success: false, status } }));
  await confirm();
  expect(screen.getByText(text)).toBeTruthy();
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
  expect(openAboveDashboard).toHaveBeenCalledWith(Paths.NESTRA_MANAGE_GOAL, undefined);
});

const lost = () => Promise.reject('NoProcessInCache');

test('what another session takes while it is got ready isn’t done, and can be tried again', async () => {
  const { asked } = await openTransfer(lost, {}, { ExecuteTransferSimulation: lost });
  await confirm();
  expect(screen.getByText('nestra.lateOutcome.unchanged')).toBeTruthy();
  expect(asked('ExecuteTransfer')).toEqual([]);
});

test('what another session has taken since it was ready may be done', async () => {
  await openTransfer(lost);
  await confirm();
  expect(screen.getByText('nestra.unknownOutcome.button')).toBeTruthy();
  expect(lateOutcomes.size).toBe(0);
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

test('a rule is confirmed once its costs are known, which can be asked again, and are before a code is', async () => {
  const simulations = [() => Promise.reject('Down'), () => ({ data: { information: { creditVault: { id: 6 } } } })];
  const simulate = () => sleep(1000).then(() => ({ data: { information: { commissions: 0.5, creditVault: { id: 5 } } } }));
  const { asked, nestra } = await openVault({
    component: RulePage,
    answers: {
      AliasAuthenticationType: () => ({ data: { authenticationType: 'Sms' } }),
      InitTransferContext,
      ScheduleTransferSimulation: () => simulations.shift()?.() ?? simulate(),
      GetVaultList: () => ({ data: [{ id: 5 }] }),
    },
  });
  for (const _try of [1, 2]) {
    await pass(500);
    await fireEvent.press(screen.getByText('nestra.tryAgain'));
  }
  await pass(500);
  expect(asked('AliasAuthenticationType')).toEqual([]);
  await pass(1000);
  expect([asked('AliasAuthenticationType').length, asked('AliasAuthenticationMessage').length]).toEqual([1, 0]);
  await pass(1000);
  expect([asked('ScheduleTransferSimulation').length, asked('AliasAuthenticationMessage').length]).toEqual([4, 1]);
  expect(screen.getByLabelText('nestra.operationCosts0,50')).toBeTruthy();
  expect(asked('ScheduleTransferSimulation')[0]?.data).not.toHaveProperty('vaultId');
  expect(nestra().selectedVaultId).toBe(5);
});

test('a rule for a vault that was closed on another device can’t be tried again: the customer goes on from the dashboard', async () => {
  const { openAlone } = await openVault({
    component: RulePage,
    answers: { InitTransferContext: () => Promise.reject('UnknownVault'), GetVaultList: () => ({ data: [] }) },
  });
  await pass(500);
  expect([openAlone.mock.calls.length, screen.queryByText('nestra.tryAgain')]).toEqual([1, null]);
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
