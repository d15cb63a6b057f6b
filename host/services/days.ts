/** A calendar day, counted from the first of January 1970. */
export type Day = number;
/** A calendar month, counted from January of the year 0. */
export type Month = number;

const LENGTH = 86_400_000;

const dateOf = (day: Day) => new Date(day * LENGTH);
const firstOf = (month: Month): Day => Date.UTC(Math.floor(month / 12), month % 12) / LENGTH;

export const dayOnTheWall = (date: Date): Day => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / LENGTH;
export const today = (): Day => dayOnTheWall(new Date());

export const monthOf = (day: Day): Month => {
  const date = dateOf(day);
  return date.getUTCFullYear() * 12 + date.getUTCMonth();
};
/** The last day of a month that has no such day. */
export const dayOf = (month: Month, dayOfMonth: number): Day => Math.min(firstOf(month) + dayOfMonth, firstOf(month + 1)) - 1;
/** From 0, a Sunday. */
export const weekdayOf = (day: Day): number => dateOf(day).getUTCDay();
export const isWeekend = (day: Day): boolean => weekdayOf(day) % 6 === 0;
export const dayOfMonth = (day: Day): number => dateOf(day).getUTCDate();
/** From 1, January. */
export const monthNumber = (month: Month): number => (month % 12) + 1;

/** As the service writes times: seven digits of a second, in UTC. */
export const timeText = (day: Day, minute = 0): string =>
  new Date(day * LENGTH + minute * 60_000).toISOString().replace('.000Z', '.0000000Z');

/** The day that a phone means: as the service writes days, or a moment of the phone's own. */
export const readDay = (text: string): Day | undefined => {
  const time = Date.parse(text);
  if (Number.isNaN(time)) return undefined;
  return time % LENGTH === 0 ? time / LENGTH : dayOnTheWall(new Date(time));
};
