import { RequestState } from '#constants/RequestState.ts';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { aCycle, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import type { DmmDashboardReply } from '../GetDmmResponse.ts';
import { getAllAccountsFromCycles } from './getAllAccountsFromCycles.ts';
import * as selectors from './selectors.ts';
import type { DmmAccount, DmmOpenBankingAccount } from './types.ts';

const { accounts } = DMMActions;
const shown = { isVisibleAccount: true, isSelectedAccount: true };
const own = (id: string, fields: Partial<DmmAccount> = {}): DmmAccount => ({
  id,
  name: id,
  dmmAccountType: DmmAccountType.DDA,
  ...shown,
  ...fields,
});
const other = (id: string, fields: Partial<DmmOpenBankingAccount> = {}): DmmOpenBankingAccount => ({
  id,
  name: id,
  accountType: DmmOpenBankingAccountType.DDA,
  isActiveAccount: true,
  bankCode: 'BNK',
  ...shown,
  ...fields,
});

const reply: Partial<DmmDashboardReply> = {
  accounts: {
    accounts: [
      own('card', { managementAccountId: 'salary' }),
      own('second card', { managementAccountId: 'salary' }),
      own('salary', { isMain: true }),
      own('unselected', { isSelectedAccount: false }),
      own('hidden', { isVisibleAccount: false }),
    ],
    openBankingAccounts: [
      other('valid', { expirationDateTimeUtc: '2999-01-01T00:00:00Z', status: DmmOpenBankingAccountStatus.Active }),
      other('expired', { expirationDateTimeUtc: '2020-01-01T00:00:00Z', isActiveAccount: false }),
      other('endless'),
    ],
    openBankingAccountsStatus: OpenBankingAccountsStatus.Success,
  },
  contextCycles: {
    currentCycle: aCycle('now', ['second card', 'card', 'valid', 'expired', 'unknown']),
    previousCycles: [aCycle('before', ['unselected'])],
  },
};
const bank = { aisCode: 'BNK', name: 'Banco', logoUrl: 'https://bank.example/logo.png' };
const loaded = stateAfter([accounts.getOpenBankingBanksSuccess({ openBankingBanks: [bank] }), dashboardLoaded(reply)]);

it('lists the accounts that each page asks for', () => {
  expect(selectors.selectSelectedAccounts(loaded)).toEqual(['card', 'second card', 'salary']);
  expect(selectors.selectVisibleAccountsIdx(loaded)).toEqual(['card', 'second card', 'salary', 'unselected']);
  expect(selectors.selectSelectedOpenBankingAccounts(loaded)).toEqual(['valid', 'endless']);

  const section = { isOpenBankingAccount: true };
  expect(selectors.selectAccountsToDisplayOnUpdateAccounts(loaded, section)).toEqual(['valid', 'expired', 'endless']);
  expect(selectors.selectAccountsToDisplayOnUpdateAccounts(loaded, { ...section, hideExpiredOic: true })).toEqual(['valid', 'endless']);
});

it('lists none while they are read, and the known ones when they can’t be', () => {
  const reading = stateAfter([accounts.getAccountsRequest()], loaded);
  expect([selectors.selectSelectedAccounts(reading), selectors.selectAccountsData(reading)]).toEqual([[], []]);

  const failed = stateAfter([accounts.getAccountsFailure(), accounts.getOpenBankingBanksFailure()], reading);
  expect(selectors.selectAccountsData(failed)).toEqual(selectors.selectAccountsData(loaded));
  const never = stateAfter([accounts.getAccountsRequest(), accounts.getAccountsFailure()]);
  expect(selectors.getAccountsRequestState(never)).toBe(RequestState.ERROR);
});

it("names the banks of other banks' accounts, also after the dashboard was loaded again", () => {
  const [valid, salary] = selectors.selectAccountsData(loaded, ['valid', 'salary', 'unknown']);
  expect(valid).toMatchObject({ id: 'valid', bankName: 'Banco', image: bank.logoUrl });
  expect(salary).toMatchObject({ id: 'salary', isMain: true });
  expect(selectors.selectOpenBankingAccountDataById(loaded, { accountId: 'valid' }).extraData).toEqual(bank);
  expect(selectors.selectAccountOpenBankingData(loaded, { accountId: 'valid' })).toEqual({ bankName: 'Banco', bankLogo: bank.logoUrl });
  expect(selectors.selectTransactionOpenBankingData(loaded, 'salary')).toBeUndefined();
});

it("offers no other bank's account when they are switched off", () => {
  const state = stateAfter([dashboardLoaded({ ...reply, isOicActive: false })]);
  expect(selectors.selectAccountsData(state)).toHaveLength(5);
  expect(selectors.selectVisibleAccountsByCycle(state).map(({ id }) => id)).toEqual(['second card', 'card']);
  expect(selectors.getIsOicActive(stateAfter([dashboardLoaded(reply)], state))).toBe(true);
});

it('finds the accounts of cycles, with those that manage them', () => {
  expect(selectors.selectVisibleAccountsByCycle(loaded).map(({ id }) => id)).toEqual(['second card', 'card', 'valid']);

  const ofCycles = selectors.selectAccountsCycles(loaded, { cyclesIds: ['before', 'now', 'unknown'] });
  expect(ofCycles).toEqual(['card', 'second card', 'salary', 'unselected']);
  expect(selectors.selectAccountsWithoutManagementAccounts(loaded, { accountsIds: ofCycles })).toEqual(['salary', 'unselected']);
  expect(getAllAccountsFromCycles(['card', 'second card'], selectors.getAccounts(loaded).normalizedAccounts)).toEqual([
    'salary',
    'card',
    'salary',
    'second card',
  ]);
});

it('answers the same lists after everything was read again', () => {
  const read = (state: typeof loaded) => [
    selectors.selectSelectedAccounts(state),
    selectors.selectAccountsToDisplayOnUpdateAccounts(state, { isOpenBankingAccount: true }),
    selectors.selectAccountsCycles(state, { cyclesIds: ['before', 'now'] }),
    selectors.selectTransactionOpenBankingData(state, 'valid'),
  ];
  const [before, after] = [1, 2].map(() => read(stateAfter([dashboardLoaded(reply)], loaded)));
  after?.forEach((answer, index) => expect(answer).toBe(before?.[index]));
});

it('follows the consent of the accounts that have one', () => {
  const statusOf = (accountId: string, state = loaded) => selectors.selectOpenBankingAccountDataById(state, { accountId }).account?.status;
  const { Loading, Active } = DmmOpenBankingAccountStatus;
  const renewing = stateAfter([accounts.updateOpenBankingAccountStatus({ accountId: 'valid', status: Loading })], loaded);
  expect(statusOf('valid', renewing)).toBe(Loading);

  const renewed = stateAfter([accounts.activateOpenBankingAccounts(['valid', 'endless', 'unknown'])], renewing);
  expect([statusOf('valid', renewed), statusOf('endless', renewed)]).toEqual([Active, undefined]);
});
