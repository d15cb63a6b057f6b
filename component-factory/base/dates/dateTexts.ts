/** The month of a day as "MM-YYYY". */
export type CalendarMonthKey = `${number}-${19 | 20 | 21}${number}`;
/** A day as "DD-MM-YYYY". */
export type CalendarDateString = `${number}-${CalendarMonthKey}`;
export type DateObject = { d: string; m: string; y: string };

export const padDay = (number: string | number): string => String(number).padStart(2, '0');

export const serializeDateObject = ({ d, m, y }: DateObject): CalendarDateString => `${padDay(d)}-${padDay(m)}-${y}` as CalendarDateString;

export const parseDateString = (text: CalendarDateString): DateObject => {
  const [d = '', m = '', y = ''] = text.split('-');
  return { d: padDay(d), m: padDay(m), y };
};

export const getUniqueMonth = (text: CalendarDateString): CalendarMonthKey => text.slice(text.indexOf('-') + 1) as CalendarMonthKey;
