import type { UnknownAction } from '@reduxjs/toolkit';
import { interfaceInitialState, userInitialState } from '@vantor/core/state';
import * as v from 'valibot';
import { type account, dashboardReply, initReply, transferContextReply } from '#service/replies/index.ts';
import { NestraActions as actions, NestraReducer } from './nestraSlice.ts';
import { nestraInitialState } from './NestraState.ts';
import * as selectors from './selectors.ts';

jest.mock('../../core/answers/ServiceClient.ts', () => ({}));

const after = (...list: UnknownAction[]) => ({
  appState: { user: userInitialState, interface: interfaceInitialState, nestra: list.reduce(NestraReducer, nestraInitialState) },
});

const started = (accounts: v.InferInput<typeof account>[], accountId?: number | string) =>
  actions.getInitOperationSuccess({
    accountId,
    initOperation: v.parse(initReply, {
      accountsInformation: accounts.map((one) => ({ account: one })),
      bankHolidays: [{ date: '2026-12-25T00:00:00+01:00' }, { date: null }],
    }),
  });
const read = (accountId: number, fields: v.InferInput<typeof dashboardReply>) =>
  actions.getDashboardSuccess({ accountId, dashboard: v.parse(dashboardReply, fields), vaultsWithImages: [] });

const accounts = [{ id: 1, accountNumber: '1' }, { id: 2, accountNumber: '0000000000000042', haveNestra: true }, { id: 3 }];
const link = { accountNumber: '42', vaultId: 9 };

describe('the flow starts with', () => {
  test.each([
    ['the account that the host wishes', accounts, '3', link, 3],
    ['the account of the link', accounts, -1, { ...link, accountNumber: '01' }, 1],
    ['the account of the link for an unknown one', accounts, 12, link, 2],
    ['an account with vaults', accounts, undefined, undefined, 2],
    ['the first account', [{ id: 5 }, { id: 6 }], -1, undefined, 5],
    ['no account', [], 1, undefined, undefined],
  ])('%s', (_, given, accountId, context, expected) => {
    const { nestra } = after(...(context ? [actions.setInitialContext(context)] : []), started(given, accountId)).appState;
    expect([nestra.accountSelectedId, nestra.selectedVaultId]).toEqual([expected, context?.vaultId]);
  });
});

test('another start shows nothing of the last one, and keeps the link and the pictures', () => {
  const picture = actions.updateVaultCustomImage({ vaultId: 4, imageId: 'a', imagePath: '/a.png' });
  const visit = [started(accounts), read(2, { vaults: [{ id: 4 }], balance: 3 }), picture, actions.updateVaultIdSelected(4)];
  const { nestra } = after(...visit, actions.setInitialContext(link), actions.getInitOperationRequest({})).appState;
  const vaultCustomImagesById = [{ id: 2, vaultCustomImages: [picture.payload] }];
  expect(nestra).toEqual({ ...nestraInitialState, initialContext: link, customImages: { vaultCustomImagesById } });
});

test.each([
  [{ isCustomVaultsLimited: true, maxCustomVaults: 1, numberOfCustomVaults: 1 }, 'plan_free', true],
  [{ isCustomVaultsLimited: true, maxCustomVaults: 3, numberOfCustomVaults: 2 }, 'plan_plus', false],
  [{ isCustomVaultsLimited: true, maxCustomVaults: 1, numberOfCustomVaults: 3 }, 'plan_free', true],
  [{ isCustomVaultsLimited: true }, 'plan_plus', true],
  [{}, 'plan_premium', false],
])('the plan of %j', (dashboard, currentPlan, needToUpdate) => {
  expect(after(started(accounts), read(2, dashboard)).appState.nestra.customVaultsPlanInfo).toEqual({ currentPlan, needToUpdate });
});

const event = { id: 'e', date: '2026-01-01', eventType: 'VaultCreated' as const, description: '', parameters: [] };
const changed = [{ id: 1, customName: 'New name' }, { id: 2 }];
test.each([
  ['read again', v.parse(dashboardReply, { vaults: changed }).vaults.map((vault) => actions.updateVaultDetails({ accountId: 2, vault }))],
  ['in a late answer of the dashboard', [read(2, { vaults: changed })]],
])('a vault %s keeps its events, and a new one joins the others', (_, answers) => {
  const state = after(
    started(accounts),
    read(2, { vaults: [{ id: 1, customName: 'Name', balance: 3 }] }),
    actions.getVaultEventsSuccess({
      accountId: 2,
      vaultId: 1,
      data: [{ date: 'day', eventsDetails: [event] }],
      pagination: { pageNumber: 1, hasNextPage: false, totalItems: 1 },
    }),
    ...answers,
  );
  expect(selectors.selectVaults(state)).toMatchObject([
    { id: 1, name: 'New name', balance: Number.NaN, events: { eventGroup: { ids: ['day'], data: { day: [event] } } } },
    { id: 2, events: { paginationInf: { pageNumber: 0, hasNextPage: true } } },
  ]);
});

test('a transfer’s context renews the balances that it knows, and what it leaves out isn’t 0', () => {
  const before = [1, 2, 3].map((id) => ({ id, balance: 1874.62, availableBalance: 1874.62 }));
  const context = {
    accounts: [{ id: 1, balance: 74.62, availableBalance: 70 }, { id: 2, balance: 74.62 }, { id: 3 }],
    vaults: [{ id: 7 }],
  };
  const operation = actions.updateOperation({ accountId: 1, ...v.parse(transferContextReply, context) });
  const { nestra } = after(started(before), operation).appState;
  expect(nestra.accounts.map(({ balance, availableBalance }) => [balance, availableBalance])).toEqual([
    [74.62, 70],
    [74.62, undefined],
    [1874.62, 1874.62],
  ]);
  expect(nestra.operation).toMatchObject({
    accounts: [{ id: 1, isAccount: true, balance: 74.62 }, { balance: 74.62 }, { balance: 1874.62 }],
    vaults: [{ id: 7, isAccount: false }],
  });

  const initOperation = v.parse(initReply, { accountsInformation: [{ account: { id: 3, balance: 5 } }] });
  const later = after(started(before), operation, actions.getBalancesSuccess(initOperation)).appState.nestra.operation;
  expect(later.accounts.map(({ balance }) => balance)).toEqual([74.62, 74.62, 5]);
});

test('another account’s vaults hold what the service says now; the selected one’s total comes with its vaults', () => {
  const information = (nesTraBalance: number) =>
    v.parse(initReply, { accountsInformation: [1, 2].map((id) => ({ account: { id, haveNestra: true, nesTraBalance } })) });
  const start = actions.getInitOperationSuccess({ initOperation: information(515) });
  const { nestra } = after(start, read(1, { balance: 70 }), actions.getBalancesSuccess(information(535))).appState;
  expect(nestra.accounts.map(({ nestraBalance }) => nestraBalance)).toEqual([70, 535]);
});

test('a vault that was changed leaves no old total beside it', () => {
  const changed = { accountId: 2, vaultId: 1 };
  const renew = (balance: number) =>
    v.parse(dashboardReply, { vaults: [{ id: 1, balance }] }).vaults.map((vault) => actions.updateVaultDetails({ accountId: 2, vault }));
  const totalAfter = (...list: UnknownAction[]) =>
    selectors.selectSelectedAccount(after(started(accounts), read(2, { vaults: [{ id: 1, balance: 3 }], balance: 3 }), ...list))
      ?.nestraBalance;
  expect(
    [renew(3), renew(33), [actions.getVaultRequest(changed), actions.noteVaultLate(changed)]].map((list) => totalAfter(...list)),
  ).toEqual([3, undefined, undefined]);
});

test('a new order is that of the account that owns the vaults, and loses none', () => {
  const state = after(
    started(accounts),
    read(1, { vaults: [{ id: 1 }, { id: 2 }, { id: 3 }] }),
    read(2, { vaults: [{ id: 4 }] }),
    actions.updateVaultsOrder({
      accountId: 1,
      vaults: [
        { order: 1, vaultId: 2 },
        { order: 0, vaultId: 3 },
      ],
    }),
  );
  expect(state.appState.nestra.accounts.map(({ vaults }) => vaults.map(({ id }) => id))).toEqual([[3, 2, 1], [4], []]);
});

test('a closed vault leaves its money to the money box of its account', () => {
  const vaults = [
    { id: 1, balance: 0.1 },
    { id: 2, balance: 0.2, type: 'MoneyBox' as const },
  ];
  const state = after(started(accounts), read(2, { vaults, balance: 0.3 }), actions.noteVaultClosed({ accountId: 2, vaultId: 1 }));
  expect(selectors.selectVaults(state)).toMatchObject([{ id: 2, balance: 0.3 }]);
  expect(state.appState.nestra.balance).toBe(0.3);
});

test('a closed banner leaves its vault only', () => {
  const disclaimers = [{ type: 'VaultRuleCreation' as const, vaults: [1, 2] }];
  const [read1, closed1, select2] = [
    actions.getDisclaimersSuccess({ disclaimers }),
    actions.removeVaultDisclaimer({ type: 'VaultRuleCreation', vaultId: 1 }),
    actions.updateVaultIdSelected(2),
  ];
  expect(selectors.selectVaultDisclaimers(after())).toBeUndefined();
  expect(selectors.selectVaultDisclaimers(after(read1, closed1, actions.updateVaultIdSelected(1)))).toEqual([]);
  expect(selectors.selectVaultDisclaimers(after(read1, closed1, select2))).toHaveLength(1);
});

test('holidays without a date are left out', () => {
  expect(selectors.selectBankHolidaysDates(after(started([])))).toEqual([new Date('2026-12-25')]);
});

test('the general topic gathers the questions of all topics', () => {
  const faq = (question: string, topic: string, order: number) => ({ question, answer: '', topic, order });
  const topics = [
    { id: 'b', name: '', order: 2 },
    { id: 'a', name: '', order: 1 },
    { id: 'General', name: '', order: 0 },
  ];
  const faqs = [faq('b1', 'b', 0), faq('a2', 'a', 2), faq('a1', 'a', 1), faq('general', 'General', 0)];
  const { nestra } = after(actions.getFaqsSuccess({ topics, faqs })).appState;
  expect(nestra.faqs?.map((topic) => topic.faqs.map(({ question }) => question))).toEqual([
    ['general', 'a1', 'a2', 'b1'],
    ['a1', 'a2'],
    ['b1'],
  ]);
});
