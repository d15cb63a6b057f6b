/** A day as "DD-MM-YYYY". */
export type CalendarDateString = string;
export type DateObject = { d: string; m: string; y: string };

export const padDay = (number: string | number): string => String(number).padStart(2, '0');

export const serializeDateObject = ({ d, m, y }: DateObject): CalendarDateString => `${padDay(d)}-${padDay(m)}-${y}`;

export const parseDateString = (text: CalendarDateString): DateObject => {
  const [d = '', m = '', y = ''] = text.split('-');
  return { d: padDay(d), m: padDay(m), y };
};

/** The month of a day as "MM-YYYY". */
export const getUniqueMonth = (text: CalendarDateString): string => text.slice(text.indexOf('-') + 1);
