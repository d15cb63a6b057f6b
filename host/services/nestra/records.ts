import { sumBy } from 'es-toolkit';
import { dayOfMonth, today, weekdayOf } from '../days.ts';
import type { Words } from '../words.ts';
import type { Reply } from './contracts.ts';
import { eventTexts } from './data/eventTexts.ts';
import { toEuros } from './money.ts';
import { dayText } from './time.ts';
import type { Account, Rule, Vault, VaultEvent } from './types.ts';

type ServerVault = NonNullable<NonNullable<Reply<'dashboardReply'>['vaults']>[number]>;
type ServerEvent = NonNullable<NonNullable<NonNullable<Reply<'vaultEventsReply'>['data']>[number]>['eventsDetails']>[number];

const WEEK_DAYS = ['None', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'None'] as const;

export const balanceOf = ({ vaults }: Account): number => toEuros(sumBy(vaults, ({ cents }) => cents));

export const toAccount = (account: Account): Reply<'account'> => ({
  id: account.id,
  name: account.name,
  accountNumber: account.number,
  currency: 'EUR',
  isCurrencyEuro: true,
  balance: toEuros(account.cents),
  availableBalance: toEuros(account.cents),
  haveNestra: account.isSubscribed,
  nesTraBalance: balanceOf(account),
});

const toRule = ({ type, periodicity, cents, firstDay }: Rule) => ({
  ruleType: type,
  periodicity,
  amount: toEuros(cents),
  currency: 'EUR',
  startDate: dayText(firstDay),
  ...(periodicity === 'Weekly' ? { weekDay: WEEK_DAYS[weekdayOf(firstDay)] } : { monthDay: dayOfMonth(firstDay) }),
});

const toGoal = ({ cents, target, targetDay, multiplier, completion }: Vault): ServerVault['goalInformation'] => {
  if (target === undefined && targetDay === undefined) return undefined;
  return {
    ...(target && {
      targetBalance: toEuros(target),
      goalCompleted: cents >= target,
      goalCompletedPercentage: Math.min(Math.floor((100 * cents) / target), 100),
    }),
    ...(targetDay !== undefined && {
      targetDate: dayText(targetDay),
      missingDays: Math.max(targetDay - today(), 0),
      targetDateOutDated: targetDay < today(),
    }),
    emergencyMultiplier: multiplier,
    showGoalCompletedAnimation: completion !== undefined && completion.celebration !== 'over',
  };
};

export const toVault = (vault: Vault, order: number): ServerVault => ({
  id: vault.id,
  type: vault.type,
  customName: vault.name,
  category: vault.categoryId,
  balance: toEuros(vault.cents),
  order,
  imageId: vault.imageId,
  isGoal: vault.type === 'GenericVault',
  isTargetBalance: vault.target !== undefined,
  isTargetDate: vault.targetDay !== undefined,
  goalInformation: toGoal(vault),
  monthlyExpenses: vault.expenses && toEuros(vault.expenses),
  totalUnseenTransactions: vault.events.filter(({ movement }) => movement && !movement.isSeen).length,
  recurringScheduleTransfers: vault.rules.map(toRule),
});

export const toHistory = ({ id, at, movement }: VaultEvent, vaultId: number, account: Account): ServerEvent['transactionHistory'] =>
  movement && {
    id,
    vaultId,
    operation: movement.isCredit ? 'Credit' : 'Debit',
    amount: toEuros(movement.cents),
    currency: 'EUR',
    accountNumber: account.number,
    transactionDate: new Date(at).toISOString(),
    valueDate: new Date(at).toISOString(),
    releaseDate: new Date(at).toISOString(),
    vaultBalanceAfterTransaction: toEuros(movement.balance),
    hasProof: movement.isWithAccount,
    unseenTransaction: !movement.isSeen,
  };

export const toEvent = (event: VaultEvent, vaultId: number, account: Account, say: (words: Words) => string): ServerEvent => {
  const { id, at, type, other, movement } = event;
  const words = eventTexts[type];
  return {
    id,
    date: new Date(at).toISOString(),
    eventType: type,
    description: words && say(words).replace('{other}', other ?? ''),
    parameters: other ? [other] : [],
    ...(movement && { transactionHistory: toHistory(event, vaultId, account) }),
  };
};
