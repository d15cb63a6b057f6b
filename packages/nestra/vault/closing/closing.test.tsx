import { fireEvent, screen } from '@testing-library/react-native';
import { ErrorHub } from '@vantor/core/errors';
import type { Answers } from '@vantor/core/testing';
import { Text } from 'react-native';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { openVault, pass } from '#testing/openVault.tsx';
import { useCloseGoalModals } from './useCloseGoalModals.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.replace('nestra.manageGoal.', '') }) }));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const Page = () => <Text onPress={useCloseGoalModals()}>Close</Text>;
const press = async (text: string, milliseconds = 1000) => {
  await fireEvent.press(screen.getByText(text));
  await pass(milliseconds);
};
const open = async (vault: object = {}, CloseVault: Answers[string] = () => ({ data: {} })) => {
  const page = await openVault({ component: Page, vault, answers: { CloseVault } });
  await press('Close');
  return page;
};
const rule = { amount: 10, ruleType: 'Custom', periodicity: 'Weekly' };

test.each([
  ['with rules', { balance: 0, recurringScheduleTransfers: [rule] }, ['deleteWithRulesModal.title']],
  ['that holds nothing', { balance: 0 }, ['modal.title']],
  ['that holds a cent', { balance: 0.01 }, ['modal.title', 'modal.body']],
])('for a goal %s the customer is asked', async (_, vault, expected) => {
  await open(vault);
  expect(screen.queryAllByText(/\.(title|body)$/).map(({ props }) => String(props.children))).toEqual(expected);
});

test('the rules come first', async () => {
  const { navigate } = await open({ recurringScheduleTransfers: [rule] });
  await press('deleteWithRulesModal.button');
  expect(navigate.mock.calls).toEqual([[NestraPaths.NESTRA_RULES_ADD_RULES]]);
});

test.each<[string, Answers[string], number, string[]]>([
  ['is closed', () => ({ data: {} }), 1, []],
  ['isn’t closed when the service says so', () => ({ data: { success: false } }), 0, ['error']],
  ['isn’t closed when the service refuses', () => Promise.reject('ExecutionFailed'), 0, ['error']],
])('a goal %s', async (_, CloseVault, left, told) => {
  const postError = jest.spyOn(ErrorHub, 'postError');
  const { asked, openAlone, loading, nestra } = await open({}, CloseVault);
  await press('modal.button', 300);
  expect(loading()).toBe(1);
  await pass(1000);
  expect(asked('CloseVault').map(({ data }) => [data['accountId'], data['vaultId']])).toEqual([[1, 5]]);
  expect([openAlone.mock.calls.length, loading()]).toEqual([left, 0]);
  expect(nestra().accounts[0]?.vaults).toHaveLength(1 - left);
  expect(postError.mock.calls.map(([topic]) => topic)).toEqual(told);
});
