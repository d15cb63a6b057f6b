import { fireEvent, screen } from '@testing-library/react-native';
import { ErrorHub } from '@vantor/core/errors';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import { useSharedValue } from 'react-native-reanimated';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openVault, pass, readVault } from '#testing/openVault.tsx';
import { EventSectionList } from './EventSectionList.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 11, 23, 12) });
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const Page = () => <EventSectionList translateY={useSharedValue(0)} />;
const TRY_AGAIN = 'nestra.tryAgain';

const movement = (operation: string, amount: number, vaultBalanceAfterTransaction: number) => ({
  transactionHistory: { id: '1', operation, amount, vaultBalanceAfterTransaction },
});
const event = (id: string, day: number, eventType: string, more = {}) => ({
  id,
  date: `2026-12-${day}T10:00:00Z`,
  eventType,
  description: `Event ${id}`,
  ...more,
});
const ofDay = (day: number, ...eventsDetails: object[]) => ({ date: `2026-12-${day}T00:00:00Z`, eventsDetails });

/** Two pages; a day may go on from one to the other. */
const pages = [
  [
    ofDay(22, event('d', 22, 'CreditExternalTransfer', movement('Credit', 50, 112.5))),
    ofDay(21, event('c', 21, 'DebitExternalTransfer', movement('Debit', 12.5, 62.5))),
  ],
  [ofDay(21, event('b', 20, 'ScheduleTransferCreated')), ofDay(11, event('a', 11, 'VaultCreated'))],
];
const GetVaultEvents: Answers[string] = ({ pagination }) => {
  const pageNumber = pagination?.pageNumber ?? 1;
  return { data: pages[pageNumber - 1], pagination: { pageNumber, hasNextPage: pageNumber < pages.length, totalItems: 4 } };
};
const texts = () => screen.queryAllByText(/^(Event|\W?\d|shared)/).map(({ props }) => String(props.children));
const ALL = ['shared.dateFormat.yesterday, 22 F ', 'Event d', '+50', '112,50', 'Event c', '-12,50', '62,50', 'Event b', '11 F ', 'Event a'];

test('events stand below their days, the newest first, and a movement opens its details', async () => {
  const { navigate, asked } = await openVault({ component: Page, answers: { GetVaultEvents } });
  await pass(500);
  expect(texts()).toEqual(ALL);
  expect(asked('GetVaultEvents').map(({ pagination }) => pagination?.pageNumber)).toEqual([1, 2]);
  await fireEvent.press(screen.getByText('Event b'));
  await fireEvent.press(screen.getByText('Event c'));
  expect(navigate.mock.calls).toEqual([
    [NestraPaths.NESTRA_TRANSFER_DETAILS, { item: expect.objectContaining({ id: 'c', eventType: 'DebitExternalTransfer' }) as object }],
  ]);
});

test.each([
  ['Later', 15, '15'],
  ['Credit', -15, '+15'],
  ['Debit', '15,00', '—'],
])('a movement of the kind %s with the amount %j', async (operation, amount, text) => {
  const data = [ofDay(22, event('d', 22, 'CreditExternalTransfer', movement(operation, amount as number, 100)))];
  await openVault({
    component: Page,
    answers: { GetVaultEvents: () => ({ data, pagination: { pageNumber: 1, hasNextPage: false, totalItems: 1 } }) },
  });
  await pass(500);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['first', 1, 0],
  ['older', 2, 7],
])('the %s events can be read again after a failure', async (_, failing, shown) => {
  const postError = jest.spyOn(ErrorHub, 'postError');
  let isDown = true;
  const answer: Answers[string] = (request) => {
    if (isDown && request.pagination?.pageNumber === failing) throw new Error('Down');
    return GetVaultEvents!(request);
  };
  await openVault({ component: Page, answers: { GetVaultEvents: answer } });
  await pass(500);
  expect(texts()).toEqual(ALL.slice(0, shown));
  expect(postError).not.toHaveBeenCalled(); // it would end the flow
  isDown = false;
  await fireEvent.press(screen.getByText(TRY_AGAIN));
  await pass(500);
  expect([texts(), screen.queryByText(TRY_AGAIN)]).toEqual([ALL, null]);
});

test.each([
  ['first', NestraActions.getVaultEventsRequest],
  ['new', NestraActions.getVaultEventsOnRefreshRequest],
])('the %s events come by themselves once the service answers again', async (_, request) => {
  let isDown = true;
  const answer: Answers[string] = (envelope) => (isDown ? Promise.reject('Down') : GetVaultEvents!(envelope));
  const { dispatch } = await openVault({ component: Page, answers: { GetVaultEvents: answer } });
  await dispatch(request({ accountId: 1, vaultId: 5 }));
  await pass(500);
  expect([texts(), screen.queryByText(TRY_AGAIN) !== null]).toEqual([[], true]);
  isDown = false;
  await pass(4000);
  expect([texts(), screen.queryByText(TRY_AGAIN)]).toEqual([ALL, null]);
});

test('what to put aside follows the newest answer', async () => {
  const { dispatch, navigate } = await openVault({
    component: Page,
    vault: { goalInformation: { targetBalance: 1000 } },
    answers: {
      GetVaultEvents,
      CalculateSuggestions: async ({ data }) => {
        await sleep(data['targetAmount'] === 900 ? 3000 : 500);
        return { data: { needValuePerWeek: data['targetAmount'] } };
      },
    },
  });
  await dispatch(readVault({ balance: 400, goalInformation: { targetBalance: 1000 } }));
  await pass(4000);
  await fireEvent.press(screen.getByRole('button', { name: 'nestra.manageGoal.createRules' }));
  expect(navigate.mock.calls).toEqual([
    [NestraPaths.NESTRA_RULES_ADD_RULES, { needValue: { needValuePerWeek: 600 }, monthPeriod: 12, targetDate: undefined }],
  ]);
});

const RULE_TIP = 'nestra.rules.bannerActivateRule.button';
const NO_GOALS = 'nestra.manageGoal.moneyBoxMessage';
const rule = { amount: 10, ruleType: 'Custom', periodicity: 'Weekly', weekDay: 'Monday' } as const;
const tip = { type: 'VaultRuleCreation', vaults: [5] };
test.each<[string, Parameters<typeof readVault>[0], Answers[string] | undefined, string[]]>([
  ['a rule, once the service has nothing else', {}, () => ({ data: { disclaimers: [] } }), [RULE_TIP]],
  ['no rule while the service hasn’t answered', {}, undefined, []],
  ['no rule beside what the service has to say', {}, () => ({ data: { disclaimers: [tip] } }), []],
  ['no rule where there is one', { recurringScheduleTransfers: [rule] }, () => ({ data: { disclaimers: [] } }), []],
  ['a new money box', { type: 'MoneyBox' }, undefined, [NO_GOALS]],
])('above the events stands %s', async (_, vault, disclaimers, expected) => {
  const created = [ofDay(11, event('a', 11, 'MoneyBoxCreated'))];
  await openVault({
    component: Page,
    vault: { goalInformation: { targetBalance: 1000 }, ...vault },
    answers: {
      GetVaultEvents: () => ({ data: created, pagination: { pageNumber: 1, hasNextPage: false, totalItems: 1 } }),
      CalculateSuggestions: () => ({ data: { needValuePerWeek: 20 } }),
      ...(disclaimers && { disclaimers }),
    },
  });
  await pass(500);
  expect([RULE_TIP, NO_GOALS].filter((text) => screen.queryByText(text))).toEqual(expected);
});

test('a rule that may just have been deleted isn’t offered before the vault is read', async () => {
  const vault = { recurringScheduleTransfers: [rule] };
  const { dispatch } = await openVault({ component: Page, vault });
  const isOffered = () => screen.queryByText('nestra.rules.with.activeRule') !== null;
  const ofVault = { accountId: 1, vaultId: 5 };
  await dispatch(NestraActions.getVaultRequest(ofVault));
  expect(isOffered()).toBe(true);
  await dispatch(NestraActions.noteVaultLate(ofVault));
  expect(isOffered()).toBe(false);
  await dispatch(readVault(vault));
  expect(isOffered()).toBe(true);
});
