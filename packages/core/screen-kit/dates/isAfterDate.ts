const DAY = 86_400_000;
const toUniversalDay = (date: Date) => Math.floor(date.getTime() / DAY);

/** Whether a date's day comes after today, both in universal time. */
export const isAfterDate = (date: string | Date): boolean => toUniversalDay(new Date(date)) > toUniversalDay(new Date());
