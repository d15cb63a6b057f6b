import { DesignSystemDate, readWrittenDay } from '@component-factory/base/dates';

/** How dates are written. A time is the phone's. */
export const DateFormats = {
  DD_MM_AAAA_DETAILS: 'DD/MM/YYYY',
  DD_MM_AA: 'DD/MM/YY',
  DD_MMM_AAAA: 'DD MMM YYYY',
  DD_MMM_AAAA_HH_mm: 'DD MMM YYYY, HH:mm',
  DD_MMMM_AAAA_HH_mm: 'DD MMMM YYYY, HH:mm',
  DAY_MONTH: 'D MMMM',
} as const;
export type DateFormats = (typeof DateFormats)[keyof typeof DateFormats];

type DateValue = string | Date | undefined;

/** A day begins at the phone's midnight, wherever the phone is. */
const toMoment = (date: string | Date): Date => {
  const day = readWrittenDay(date);
  return day ? new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate()) : new Date(date);
};

/** Portuguese writes "1 de fevereiro de 2024" where a month has its full name. */
const toPortuguese = (format: string) => format.replace(' MMMM', ' [de] MMMM').replace('MMMM YYYY', 'MMMM [de] YYYY');

/** Writes a date, in Portuguese if nothing else is said; nothing for an empty or invalid one. */
export const formatDate = (format: DateFormats, date: DateValue, locale = 'pt-PT'): string => {
  const moment = DesignSystemDate(toMoment(date ?? ''));
  if (!moment.isValid()) return '';
  return locale.startsWith('pt') ? moment.locale('pt-br').format(toPortuguese(format)) : moment.locale('en').format(format);
};

export const formatTimestamp = (date: DateValue): string => formatDate(DateFormats.DD_MMM_AAAA_HH_mm, date);
export const pretifyDate = (date: DateValue): string => formatDate(DateFormats.DD_MMM_AAAA, date);
export const pretifyDatePickerDate = (date: DateValue): string => formatDate(DateFormats.DD_MM_AAAA_DETAILS, date);
