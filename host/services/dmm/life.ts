import { memoize } from 'es-toolkit';
import type { CategorizationSource, ExcludedFromAnalysisModels } from './contracts.ts';
import { CREDIT_CARD, MAIN } from './data/accounts.ts';
import { UNCATEGORISED, WITHDRAWALS } from './data/categories.ts';
import { occasional, ownTransfers, type Standing, standing } from './data/habits.ts';
import { type Day, dayOf, dayOfMonth, isWeekend, type Month, monthNumber, monthOf } from './days.ts';

/** One transaction on one account. */
export interface Movement {
  id: string;
  accountId: string;
  day: Day;
  minute: number;
  /** Whole, so that sums are exact; negative for spending. */
  cents: number;
  description: string;
  /** Where it was spent, when the bank knows it. */
  brand?: string;
  categoryId: string;
  source: CategorizationSource;
  tagIds: string[];
  excluded?: ExcludedFromAnalysisModels;
  /** Of the cycle that the customer moved it to. */
  movedTo?: Month;
}

type Draft = Pick<Movement, 'accountId' | 'cents' | 'description'> & Partial<Movement>;

/** The same numbers for the same seed. */
const randomFrom = (seed: number) => {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
};
type Random = ReturnType<typeof randomFrom>;

const toCents = (amount: Standing['amount'], random: Random) => {
  const [least, most] = typeof amount === 'number' ? [amount, amount] : amount;
  return Math.round((least + (most - least) * random()) * 100);
};

const workingDay = (day: Day): Day => (isWeekend(day) ? workingDay(day + 1) : day);

/** Whether something of the month's `due` day comes on this one. */
const comesOn = (day: Day, due: number, months?: readonly number[]) =>
  [monthOf(day), monthOf(day) - 1].some((month) => workingDay(dayOf(month, due)) === day && (months?.includes(monthNumber(month)) ?? true));

const AUGUST = 8;
const HOLIDAY_CATEGORIES = new Set(['10', '11', '17']);
const isOnHoliday = (day: Day) => monthNumber(monthOf(day)) === AUGUST && dayOfMonth(day) >= 3 && dayOfMonth(day) <= 16;

const tagsOf = (day: Day, categoryId: string, tag?: string) => {
  if (tag) return [tag];
  return isOnHoliday(day) && HOLIDAY_CATEGORIES.has(categoryId) ? ['ferias'] : [];
};

const standingOn = (day: Day, random: Random): Draft[] =>
  standing
    .filter(({ day: due, months }) => comesOn(day, due, months))
    .map(({ name, accountId, categoryId, amount, tag, subscription, order }) => ({
      accountId,
      categoryId,
      description: name,
      cents: toCents(amount, random),
      tagIds: tagsOf(day, categoryId, tag),
      brand: subscription || order === 'DirectDebit' ? name : undefined,
    }));

const WITHOUT_BRAND = new Set([WITHDRAWALS, UNCATEGORISED]);

const occasionalOn = (day: Day, random: Random): Draft[] =>
  occasional.flatMap(({ places, chance, accountId, categoryId, amount, tag }) => {
    const [happens, place, cents] = [random(), places[Math.floor(random() * places.length)] ?? '', toCents(amount, random)];
    if (happens >= chance[isWeekend(day) ? 1 : 0]) return [];
    const brand = WITHOUT_BRAND.has(categoryId) ? undefined : place;
    return { accountId, categoryId, description: place, brand, cents, tagIds: tagsOf(day, categoryId, tag) };
  });

const betweenAccounts = (description: string, euros: number, from: string, to: string, excluded: ExcludedFromAnalysisModels): Draft[] =>
  [from, to].map((accountId) => ({
    accountId,
    description,
    excluded,
    categoryId: '25',
    cents: Math.round(euros * 100) * (accountId === from ? -1 : 1),
  }));

const habitsOn = (day: Day): Draft[] => {
  const random = randomFrom(day);
  return [...standingOn(day, random), ...occasionalOn(day, random)];
};

/** What was spent with the credit card in a month, as far as it is over. */
export const cardBill = (month: Month, lastDay = Infinity): number => {
  let cents = 0;
  for (let day = dayOf(month, 1); day <= Math.min(dayOf(month, 31), lastDay); day += 1)
    for (const draft of habitsOn(day)) if (draft.accountId === CREDIT_CARD) cents -= draft.cents;
  return cents;
};

const BILL_DAY = 20;
export const CARD_PAYMENT = 'Pagamento do cartão de crédito';

const transfersOn = (day: Day): Draft[] => [
  ...ownTransfers
    .filter((transfer) => comesOn(day, transfer.day))
    .flatMap(({ name, amount, from, to, reason }) => betweenAccounts(name, amount, from, to, reason)),
  ...(comesOn(day, BILL_DAY)
    ? betweenAccounts(CARD_PAYMENT, cardBill(monthOf(day) - 1) / 100, MAIN, CREDIT_CARD, 'CreditCardPayment')
    : []),
];

const MORNING = 8 * 60;
const WAKING_MINUTES = 13 * 60;

const toMovement =
  (day: Day) =>
  (draft: Draft, index: number, { length }: Draft[]): Movement => ({
    id: String(day * 100 + index),
    day,
    minute: MORNING + Math.floor((index * WAKING_MINUTES) / length),
    categoryId: UNCATEGORISED,
    source: 'CategorizationEngine',
    tagIds: [],
    ...draft,
  });

/** All that happened on the customer's accounts on one day, the same whenever it is asked for. */
export const movementsOn = memoize((day: Day): readonly Movement[] => [...transfersOn(day), ...habitsOn(day)].map(toMovement(day)));

/** An order or a habit that will cost the customer something on a day to come. */
export interface Expected {
  name: string;
  day: Day;
  cents: number;
  accountId: string;
  categoryId: string;
  order?: Standing['order'] | 'CreditCardPayment';
}

const averageCents = (amount: Standing['amount']) => Math.round((typeof amount === 'number' ? amount : (amount[0] + amount[1]) / 2) * 100);

export const expectedOn = (day: Day, today: Day): Expected[] => {
  const payments = standing
    .filter(({ day: due, months, amount }) => averageCents(amount) < 0 && comesOn(day, due, months))
    .map(({ name, amount, accountId, categoryId, order }) => ({ name, day, cents: averageCents(amount), accountId, categoryId, order }));
  if (!comesOn(day, BILL_DAY)) return payments;
  const bill = -cardBill(monthOf(day) - 1, today);
  const order = today > dayOf(monthOf(day) - 1, 31) ? 'CreditCardPayment' : undefined;
  return bill === 0 ? payments : [...payments, { name: CARD_PAYMENT, day, cents: bill, accountId: MAIN, categoryId: '25', order }];
};
