import { difference, partition } from 'es-toolkit';
import { isCategory } from './categories.ts';
import type { DmmBudget, GetDmmAction, WidgetType } from './contracts.ts';
import { type Choices, chooseForAll, chooseFrom, cycleOf, type Payday, type Paydays, usualPayday } from './cycles.ts';
import { CREDIT_CARD, HOME, MAIN, POCKET_CARD, RESERVE } from './data/accounts.ts';
import { SEVERAL, UNCATEGORISED } from './data/categories.ts';
import type { CustomCategory } from './data/customCategories.ts';
import { type Day, dayOf, type Month, monthOf, today } from '../days.ts';
import { type Movement, movementsOn } from './life.ts';
import { sizeBudget } from './sizeBudget.ts';
import { type Start, STARTS, USUAL } from './starts.ts';
import type { Command } from './commands.ts';

/** What the analysis covers: a list of accounts. */
interface Analysed {
  accountIds: readonly string[];
}

export type Budget = Pick<DmmBudget, 'generalBudget' | 'categoryBudgets' | 'budgetWidgetOrder'>;

export interface Customer {
  /** Where the customer stands with the finance manager. */
  stage: GetDmmAction;
  adjustments: number;
  movements: Movement[];
  /** The last day whose movements are there. */
  knownUntil: Day;
  paydays: Choices<Payday>;
  analysed: Choices<Analysed>;
  /** The category that the customer wants for all that comes from a place. */
  categoryByPlace: Map<string, string>;
  tags: Map<string, string>;
  customCategories: CustomCategory[];
  budgets: Choices<{ budget?: Budget }>;
  widgets: { userWidgets: WidgetType[]; availableWidgets: WidgetType[] };
  removedForecasts: Set<string>;
  commands: Map<string, Command>;
  commandsEnd: Start['commands'];
  consent: NonNullable<Start['consent']> & { since: number };
  cycles: number;
  hasNothingDue: boolean;
  hasFailedPayment: boolean;
  subscriptions: Start['subscriptions'];
  /** What the customer has seen, used or switched off. */
  flags: {
    hasOffCycleTransactions: boolean;
    isToOnBoard: boolean;
    isFirstUse: boolean;
    isToShowWalkThrough: boolean;
    isToShowPrivacyMessage: boolean;
    isTransactionDetailNew: boolean;
    isRated: boolean;
    isToPromoteBudgets: boolean;
    isForecastActive: boolean;
    hasSeenForecastDisclaimer: boolean;
    hasUsedTags: boolean;
    hasUsedCustomCategories: boolean;
    isOffPersonalizedCategories: boolean;
    isOffReCategorization: boolean;
    hasUsedBudgets: boolean;
  };
}

const WIDGETS: readonly WidgetType[] = ['ban|1', '2', '8', '4', '5', '3', '6', '7'];
export const SALARY_DAY = 25;
const CYCLES_WITH_BUDGET = 6;

const firstBudget: Budget = {
  generalBudget: 2700,
  categoryBudgets: [
    { categoryId: '9', amount: 650, isActive: true, categoryType: 'Canonical' },
    { categoryId: '10', amount: 240, isActive: true, categoryType: 'Canonical' },
    { categoryId: '17', amount: 80, isActive: true, categoryType: 'Canonical' },
  ],
  budgetWidgetOrder: [
    { budgetType: 'Global', categoryId: '' },
    { budgetType: 'Category', categoryId: '9' },
    { budgetType: 'Category', categoryId: '10' },
    { budgetType: 'Category', categoryId: '17' },
  ],
};

export const currentCycle = ({ paydays }: { paydays: Paydays }): Month => cycleOf(paydays, today());
/** The current one first. */
export const cyclesOf = (customer: Customer): Month[] =>
  Array.from({ length: customer.cycles }, (_, index) => currentCycle(customer) - index);
/** Those that a transaction can be in: the customer may move it to the next one. */
export const openCyclesOf = (customer: Customer): Month[] => [currentCycle(customer) + 1, ...cyclesOf(customer)];

/** What the customer changed in the past holds for what comes. */
const receive = (customer: Customer, movement: Movement): Movement => {
  const chosenId = customer.categoryByPlace.get(movement.description);
  const categoryId = chosenId ?? movement.categoryId;
  return {
    ...movement,
    categoryId: isCategory(customer, categoryId) ? categoryId : UNCATEGORISED,
    source: chosenId ? 'User' : movement.source,
    tagIds: movement.tagIds.filter((id) => customer.tags.has(id)),
  };
};

/** Adds what happened since the customer was last here. */
const catchUp = (customer: Customer): void => {
  while (customer.knownUntil < today()) {
    customer.knownUntil += 1;
    for (const movement of movementsOn(customer.knownUntil)) customer.movements.push(receive(customer, movement));
  }
};

/** Gives a category to all but the latest of the transactions that have none. */
const categorise = (customer: Customer, { now, before }: NonNullable<Start['uncategorised']>): void => {
  const current = currentCycle(customer);
  const open = customer.movements.filter(({ categoryId }) => categoryId === UNCATEGORISED).toReversed();
  const [ofNow, ofBefore] = partition(open, ({ day }) => cycleOf(customer.paydays, day) === current);
  for (const movement of [...ofNow.slice(now), ...ofBefore.slice(before)]) movement.categoryId = SEVERAL;
};

const createCustomer = (alias: string): Customer => {
  const start = { ...USUAL, ...STARTS[alias.split('-')[0] ?? ''] };
  const isNew = start.stage.startsWith('SETUP');
  const paydays = chooseForAll(usualPayday(SALARY_DAY));
  const current = currentCycle({ paydays });
  const customer: Customer = {
    stage: start.stage,
    adjustments: start.adjustments,
    movements: [],
    knownUntil: dayOf(monthOf(today()) - start.cycles - 1, 1) - 1,
    paydays,
    analysed: chooseForAll({ accountIds: [MAIN, HOME, CREDIT_CARD, POCKET_CARD, RESERVE] }),
    categoryByPlace: new Map(),
    tags: new Map(Object.entries(start.tags)),
    customCategories: isNew ? [] : [...start.customCategories],
    budgets: isNew ? chooseForAll({}) : chooseFrom(chooseForAll({}), current - CYCLES_WITH_BUDGET + 1, { budget: firstBudget }),
    widgets: { userWidgets: [...start.userWidgets], availableWidgets: difference(WIDGETS, start.userWidgets) },
    removedForecasts: new Set(),
    commands: new Map(),
    commandsEnd: start.commands,
    consent: { ...start.consent, since: Date.now() },
    cycles: start.cycles,
    hasNothingDue: start.hasNothingDue,
    hasFailedPayment: start.hasFailedPayment,
    subscriptions: start.subscriptions,
    flags: {
      hasOffCycleTransactions: start.hasOffCycleTransactions,
      isToOnBoard: isNew,
      isFirstUse: false,
      isToShowWalkThrough: isNew,
      isToShowPrivacyMessage: start.isToShowPrivacyMessage,
      isTransactionDetailNew: isNew || start.isTransactionDetailNew,
      isRated: start.isRated,
      isToPromoteBudgets: isNew,
      isForecastActive: true,
      hasSeenForecastDisclaimer: false,
      hasUsedTags: Object.keys(start.tags).length > 0,
      hasUsedCustomCategories: !isNew,
      isOffPersonalizedCategories: start.isOffPersonalizedCategories,
      isOffReCategorization: start.isOffReCategorization,
      hasUsedBudgets: !isNew && start.hasUsedBudgets,
    },
  };
  catchUp(customer);
  if (start.uncategorised) categorise(customer, start.uncategorised);
  if (start.budgets) customer.budgets = chooseForAll({ budget: sizeBudget(customer, start.budgets) });
  return customer;
};

const customers = new Map<string, Customer>();

export const findCustomer = (alias: string): Customer => {
  const customer = customers.get(alias) ?? createCustomer(alias);
  customers.set(alias, customer);
  catchUp(customer);
  return customer;
};

/** The customer lets the bank read the accounts at other banks, for the first time or again. */
export const startConsent = (alias: string): void => {
  findCustomer(alias).consent = { status: 'Loading', days: 90, since: Date.now() };
};

/** A customer's first account can be analysed. */
export const openAccount = (alias: string): void => {
  const customer = findCustomer(alias);
  if (customer.stage === 'SETUP_NO_ACCOUNTS') customer.stage = 'SETUP_ACCOUNT';
};

/** Changes the budgets of all cycles. */
export const changeBudgets = (customer: Customer, change: (budget: Budget) => Budget): void => {
  const changeChoice = <Choice extends { budget?: Budget }>(choice: Choice): Choice =>
    choice.budget ? { ...choice, budget: change(choice.budget) } : choice;
  const [first, ...others] = customer.budgets;
  customer.budgets = [changeChoice(first), ...others.map(changeChoice)];
};
