import { inSolenne } from '@component-factory/components/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { ErrorHub } from '@vantor/core/errors';
import type { ComponentType } from 'react';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { DeleteRulesPage } from './DeleteRulesPage.tsx';
import { EditRulesConfirmationPage } from './EditRulesConfirmationPage.tsx';
import { EditRulesPage } from './EditRulesPage.tsx';
import { toShownRule } from './toShownRule.ts';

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

const rule: RecurringScheduleTransfer = { amount: 1050.5, ruleType: 'Custom', periodicity: 'Monthly', startDate: '2026-12-09T00:00:00Z' };
const ofRule = { accountId: 1, vaultId: 5, ruleType: 'Custom' };
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));
  await pass(600);
};
const inKit = (Page: ComponentType) => () => (
  <BusinessUIProviderSwitch>
    <Page />
  </BusinessUIProviderSwitch>
);
const AliasAuthenticationType = () => ({ data: { authenticationType: 'None' } });
const done = () => ({ data: { success: true, status: 'OK' } });
const withRule = () => ({ data: [{ id: 5, recurringScheduleTransfers: [rule] }] });

test('only another amount can be confirmed, and is what was typed', async () => {
  const { navigate } = await openVault({
    route: Paths.NESTRA_RULES_EDIT_RULES,
    component: EditRulesPage,
    params: { rule },
    available: 9000,
  });
  await pass(400);
  const field = screen.getByTestId('nestra-edit-rule-amount');
  for (const typed of ['', '0', '1050,5', '8,33']) {
    await fireEvent.changeText(field, typed);
    await press('nestra.continueButton');
  }
  expect(navigate.mock.calls).toEqual([[Paths.NESTRA_RULES_EDIT_RULES_CONFIRMATION, { rule, amount: 8.33 }]]);
});

test.each([
  ['first', undefined],
  ['second', inSolenne],
])('a change is authorised once the service is ready for it; then the %s brand leads on', async (_, brand) => {
  const preparations = [() => Promise.reject('Down'), () => ({ data: { success: false } })];
  const { asked, navigate, openAboveDashboard } = await openVault({
    route: Paths.NESTRA_RULES_EDIT_RULES_CONFIRMATION,
    component: inKit(EditRulesConfirmationPage),
    params: { rule, amount: 30 },
    brand,
    answers: {
      AliasAuthenticationType,
      InitChangeRecurringScheduleTransfer: () => preparations.shift()?.() ?? done(),
      ChangeRecurringScheduleTransfer: done,
      GetVaultList: withRule,
    },
  });
  await pass(600);
  for (const _try of [1, 2]) await press('nestra.tryAgain');
  expect(asked('AliasAuthenticationType')).toHaveLength(1);
  await press('authenticatorBlock.confirm');
  await pass(6000);
  expect(asked('InitChangeRecurringScheduleTransfer')).toHaveLength(4); // the last one right before the change
  expect(asked('ChangeRecurringScheduleTransfer').map(({ data }) => data)).toMatchObject([
    { ...ofRule, amount: 30, authenticationType: 'None' },
  ]);
  expect([navigate.mock.calls, openAboveDashboard.mock.calls]).toEqual(
    brand ? [[[Paths.NESTRA_RULES_ADD_RULES, undefined]], []] : [[], [[Paths.NESTRA_MANAGE_GOAL, undefined]]],
  );
});

test('a rule ends with the customer’s authentication; a refusal lets them try again', async () => {
  const answers = [() => Promise.reject('ExecutionFailed'), done];
  const { asked, openAboveDashboard } = await openVault({
    route: Paths.NESTRA_RULES_DELETE_RULES,
    component: inKit(DeleteRulesPage),
    params: { rule },
    answers: { AliasAuthenticationType, CancelRecurringScheduleTransfer: () => answers.shift()?.() ?? {}, GetVaultList: withRule },
  });
  await pass(600);
  await press('authenticatorBlock.confirm');
  await press('authenticatorBlock.error.continueButton');
  await pass(1000);
  expect(openAboveDashboard).not.toHaveBeenCalled();
  await press('authenticatorBlock.confirm');
  await pass(6000);
  const request = { ...ofRule, authenticationType: 'None' };
  expect(asked('CancelRecurringScheduleTransfer').map(({ data }) => data)).toMatchObject([request, request]);
  expect(openAboveDashboard).toHaveBeenCalledTimes(1);
});

test.each([
  ['while its change is being confirmed', EditRulesConfirmationPage, done],
  ['while its end is being confirmed', DeleteRulesPage, done],
  ['before its change is confirmed', EditRulesConfirmationPage, () => Promise.reject('ExecutionFailed')],
])('a rule that is deleted on another device %s leads to the vault', async (_, component, InitChangeRecurringScheduleTransfer) => {
  const refuse = () => Promise.reject('ExecutionFailed');
  const { openAboveDashboard } = await openVault({
    route: Paths.NESTRA_RULES_EDIT_RULES_CONFIRMATION,
    component: inKit(component),
    params: { rule, amount: 30 },
    answers: {
      AliasAuthenticationType,
      InitChangeRecurringScheduleTransfer,
      ChangeRecurringScheduleTransfer: refuse,
      CancelRecurringScheduleTransfer: refuse,
      GetVaultList: () => ({ data: [{ id: 5 }] }),
    },
  });
  await pass(600);
  if (InitChangeRecurringScheduleTransfer === done) {
    await press('authenticatorBlock.confirm');
    await press('authenticatorBlock.error.continueButton');
    await pass(1000);
  }
  expect(openAboveDashboard.mock.calls).toEqual([[Paths.NESTRA_MANAGE_GOAL, undefined]]);
});

test('of a rule that the service has lost the flow tells, not the authentication', async () => {
  const postError = jest.spyOn(ErrorHub, 'postError');
  await openVault({
    route: Paths.NESTRA_RULES_DELETE_RULES,
    component: inKit(DeleteRulesPage),
    params: { rule },
    answers: { AliasAuthenticationType, CancelRecurringScheduleTransfer: () => Promise.reject('NoProcessInCache') },
  });
  await pass(600);
  await press('authenticatorBlock.confirm');
  expect(postError.mock.calls).toMatchObject([['error', { name: 'NoProcessInCache' }]]);
  expect(screen.queryByText('authenticatorBlock.error.continueButton')).toBeNull();
});

test.each([
  [{ startDate: '2026-12-09T00:00:00Z' }, 9, 3],
  [{ monthDay: 31 }, 31, 3],
  [{ periodicity: 'Weekly', weekDay: 'Friday' }, 12, 5],
] as const)('a rule with %j is named by a day that fits', (given, dayOfMonth, dayOfWeek) => {
  const date = new Date(toShownRule({ ...rule, startDate: undefined, ...given }).date);
  expect([date.getUTCDate(), date.getUTCDay()]).toEqual([dayOfMonth, dayOfWeek]);
});
