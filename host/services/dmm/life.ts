import { memoize, range, sumBy } from 'es-toolkit';
import type { CategorizationSource, ExcludedFromAnalysisModels } from './contracts.ts';
import { SEVERAL, UNCATEGORISED, WITHDRAWALS } from './data/categories.ts';
import { occasional, ownTransfers, type Standing, standing } from './data/habits.ts';
import { type Day, dayOf, dayOfMonth, isWeekend, type Month, monthNumber, monthOf } from '../days.ts';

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
    .map(({ name, accountId, categoryId, amount, tag, subscription, order, reason }) => ({
      accountId,
      categoryId,
      description: name,
      cents: toCents(amount, random),
      tagIds: tagsOf(day, categoryId, tag),
      brand: subscription || order === 'DirectDebit' ? name : undefined,
      excluded: reason,
    }));

const WITHOUT_BRAND = new Set([WITHDRAWALS, UNCATEGORISED]);

const MORNING = 8 * 60;
const WAKING_MINUTES = 14 * 60;

const occasionalOn = (day: Day, random: Random): Draft[] =>
  occasional.flatMap(({ places, chance, accountId, categoryId, amount, tag }, index) => {
    const [happens, place, cents] = [random(), places[Math.floor(random() * places.length)] ?? '', toCents(amount, random)];
    if (happens >= chance[isWeekend(day) ? 1 : 0]) return [];
    const minute = MORNING + Math.floor(((index + random()) * WAKING_MINUTES) / occasional.length);
    const brand = WITHOUT_BRAND.has(categoryId) ? undefined : place;
    return { accountId, categoryId, minute, description: place, brand, cents, tagIds: tagsOf(day, categoryId, tag) };
  });

const habitsOn = (day: Day): Draft[] => {
  const random = randomFrom(day);
  return [...standingOn(day, random), ...occasionalOn(day, random)];
};

/** What was spent from an account in a month, as far as it is over. */
const spentIn = (month: Month, accountId: string, lastDay = Infinity): number => {
  const days = range(dayOf(month, 1), Math.min(dayOf(month, 31), lastDay) + 1);
  return -sumBy(
    days.flatMap((day) => habitsOn(day)),
    (draft) => (draft.accountId === accountId ? draft.cents : 0),
  );
};

/** The transfers that pay for a month's spending with a card. */
const cardSettlements = ownTransfers.filter(({ amount }) => amount === undefined);

const transfersOn = (day: Day): Draft[] =>
  ownTransfers
    .filter((transfer) => comesOn(day, transfer.day))
    .flatMap(({ name, amount, from, to, reason }) => {
      const cents = amount === undefined ? spentIn(monthOf(day) - 1, to) : amount * 100;
      const draft = { description: name, excluded: reason, categoryId: SEVERAL };
      return [
        { ...draft, accountId: from, cents: -cents },
        { ...draft, accountId: to, cents },
      ];
    });

/** The bank books what is due before the day begins. */
const BOOKING_MINUTE = 6 * 60;

const toMovement =
  (day: Day) =>
  (draft: Draft, index: number): Movement => ({
    id: String(day * 100 + index),
    day,
    minute: BOOKING_MINUTE,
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
    .filter(({ day: due, months, amount, reason }) => !reason && averageCents(amount) < 0 && comesOn(day, due, months))
    .map(({ name, amount, accountId, categoryId, order }) => ({ name, day, cents: averageCents(amount), accountId, categoryId, order }));
  const bills = cardSettlements
    .filter((bill) => bill.reason === 'CreditCardPayment' && comesOn(day, bill.day))
    .map(({ name, from, to }): Expected => {
      const order = today > dayOf(monthOf(day) - 1, 31) ? 'CreditCardPayment' : undefined;
      return { name, day, cents: -spentIn(monthOf(day) - 1, to, today), accountId: from, categoryId: SEVERAL, order };
    });
  return [...payments, ...bills.filter(({ cents }) => cents < 0)];
};

/** What was spent with a card since it was last paid for or refilled; nothing for an account that has no such day. */
export const unsettled = (accountId: string, day: Day): number | undefined => {
  const settlement = cardSettlements.find(({ to }) => to === accountId);
  if (!settlement) return undefined;
  const month = monthOf(day);
  const isSettled = workingDay(dayOf(month, settlement.day)) <= day;
  return spentIn(month, accountId, day) + (isSettled ? 0 : spentIn(month - 1, accountId));
};
