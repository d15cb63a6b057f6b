import { type Day, dayOf, type Month, monthNumber, monthOf } from '../days.ts';

type Since<Value> = Value & { from: Month };
/** What the customer chose, and since which cycle each choice holds; the first one for all older cycles too. */
export type Choices<Value> = readonly [Since<Value>, ...Since<Value>[]];

export const inForce = <Value>(choices: Choices<Value>, month: Month): Value => choices.findLast(({ from }) => from <= month) ?? choices[0];
export const chooseFrom = <Value>([first, ...others]: Choices<Value>, from: Month, value: Value): Choices<Value> => [
  first,
  ...others.filter((choice) => choice.from < from),
  { ...value, from },
];
export const chooseForAll = <Value>(value: Value): Choices<Value> => [{ ...value, from: 0 }];

/** When cycles start: on the payday, in their own month or in the one before it. */
export interface Payday {
  payday: number;
  offset: 0 | -1;
}
export type Paydays = Choices<Payday>;

export const startOf = (paydays: Paydays, month: Month): Day => {
  const { payday, offset } = inForce(paydays, month);
  return dayOf(month + offset, payday);
};
export const endOf = (paydays: Paydays, month: Month): Day => startOf(paydays, month + 1) - 1;

/** The month whose cycle a day is in. */
export const cycleOf = (paydays: Paydays, day: Day): Month => {
  const month = monthOf(day);
  if (startOf(paydays, month + 1) <= day) return month + 1;
  return startOf(paydays, month) <= day ? month : month - 1;
};

/** A cycle goes by the month in which most of its days lie. */
export const usualPayday = (payday: number): Payday => ({ payday, offset: payday > 15 ? -1 : 0 });

const USUAL_LENGTH = 30;

/** Another payday from the next cycle on; the running one ends as near its usual length as the day allows. */
export const changePayday = (paydays: Paydays, current: Month, payday: number): Paydays => {
  const next = current + 1;
  const lengthWith = (offset: Payday['offset']) => dayOf(next + offset, payday) - startOf(paydays, current);
  const offset = Math.abs(lengthWith(0) - USUAL_LENGTH) <= Math.abs(lengthWith(-1) - USUAL_LENGTH) ? 0 : -1;
  return chooseFrom(paydays, next, { payday, offset });
};

export const cycleId = (month: Month): string => `${Math.floor(month / 12)}-${String(monthNumber(month)).padStart(2, '0')}`;

export const readCycleId = (text: string): Month => {
  const [year = 0, month = 0] = text.split('-').map(Number);
  return year * 12 + month - 1;
};

/** All cycles belong to the one analysis that a customer has. */
export const CONTEXT_ID = 'context-1';
