import { range } from 'es-toolkit';
import { type Day, dayOf, monthOf, today, weekdayOf } from '../days.ts';
import { firstAccounts } from './data/accounts.ts';
import { beach } from './data/beach.ts';
import { starts } from './data/starts.ts';
import type { Story } from './data/stories.ts';
import { addEvent, setTarget, toCents, transfer } from './money.ts';
import { ruleEvents, runRules } from './rules.ts';
import { DAY, timeOf } from './time.ts';
import type { Account, Customer, Vault } from './types.ts';
import { configureFund, createVault } from './vaults.ts';

const NOON = 12 * 60;
const PAYDAY = 25;
const OWN_PICTURE = 'beach';
const MOST_GOALS = 6;

const nextMonday = (day: Day): Day => day + 7 - ((weekdayOf(day) + 6) % 7);

const correct = (account: Account, vault: Vault, euros: number) =>
  euros > 0
    ? ({ from: account, to: vault, cents: toCents(euros), type: 'CreditBalanceConciliation' } as const)
    : ({ from: vault, to: account, cents: toCents(-euros), type: 'DebitBalanceConciliation' } as const);

/** Plays a vault's past. The account had more money then: what it has now is left as it is. */
const tell = (customer: Customer, account: Account, story: Story): void => {
  const firstDay = today() - story.since;
  const opening = timeOf(firstDay, NOON);
  const vault = createVault(customer, account, { type: story.type, name: story.name, categoryId: story.categoryId }, opening);
  if (story.expenses && story.multiplier) configureFund(vault, toCents(story.expenses), story.multiplier, opening);
  if (story.target) setTarget(vault, toCents(story.target));
  if (story.dueIn !== undefined) vault.targetDay = today() + story.dueIn;
  if (story.hasOwnPicture) vault.imageId = OWN_PICTURE;
  for (const { type, periodicity, euros } of story.rules ?? []) {
    const ruleDay = type === 'Salary' ? dayOf(monthOf(firstDay) + 1, PAYDAY) : nextMonday(firstDay);
    vault.rules.push({ type, periodicity, cents: toCents(euros), firstDay: ruleDay });
    addEvent(vault, ruleEvents[type].created, opening);
  }
  const rich = { ...account, cents: Infinity };
  for (const day of range(firstDay, today() + 1)) {
    runRules(rich, vault, day);
    const at = timeOf(day, NOON);
    for (const [daysAgo, euros] of story.deposits ?? [])
      if (today() - daysAgo === day) transfer({ from: rich, to: vault, cents: toCents(euros), at });
    for (const [daysAgo, euros] of story.conciliations ?? [])
      if (today() - daysAgo === day) transfer({ ...correct(rich, vault, euros), at });
  }
  for (const { at, movement } of vault.events) if (movement) movement.isSeen = at < Date.now() - 3 * DAY;
};

const createCustomer = (alias: string, isSecondBrand: boolean): Customer => {
  const { accounts = firstAccounts, blockingReasons = [], mostGoals = MOST_GOALS } = starts[alias.split('-')[0] ?? ''] ?? {};
  const customer: Customer = {
    alias,
    isSecondBrand,
    accounts: [],
    blockingReasons,
    mostGoals,
    lastVaultId: 50_000,
    settledUntil: today(),
    pictures: new Map([[OWN_PICTURE, beach]]),
    sentPictures: new Map(),
    hasSeenWalkthrough: accounts.some(({ stories }) => stories.length > 0),
  };
  for (const { stories, ...known } of accounts) {
    const isSubscribed = stories.length > 0;
    const account: Account = { ...known, isSubscribed, hasAcceptedTerms: isSubscribed, vaults: [] };
    customer.accounts.push(account);
    for (const story of stories) tell(customer, account, story);
  }
  return customer;
};

/** Each brand has its own customers. */
const customers = new Map<string, Customer>();

/** The customer, with all that their rules have done since the last visit. */
export const findCustomer = (alias: string, isSecondBrand: boolean): Customer => {
  const key = `${alias} ${isSecondBrand}`;
  const customer = customers.get(key) ?? createCustomer(alias, isSecondBrand);
  customers.set(key, customer);
  while (customer.settledUntil < today()) {
    customer.settledUntil += 1;
    for (const account of customer.accounts) for (const vault of account.vaults) runRules(account, vault, customer.settledUntil);
  }
  return customer;
};

/** The customer brings their own data up to date; other holders of an account still have to. */
export const updateData = (alias: string): void => {
  for (const account of [true, false].flatMap((isSecondBrand) => findCustomer(alias, isSecondBrand).accounts)) {
    if (account.validation === 'SessionHolder') account.validation = 'None';
    if (account.validation === 'SessionHolderAndOthers') account.validation = 'OtherAccountHolders';
  }
};
