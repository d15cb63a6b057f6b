import { type CalendarDateString, DesignSystemDate, useDateLocale } from '@component-factory/base';
import type { CalendarStateFlags } from '../types.ts';

const TEXTS = {
  pt: {
    calendar: 'Calendário',
    prev: 'Anterior',
    next: 'Seguinte',
    day: 'D [de] MMMM',
    today: 'hoje',
    start: 'início do período',
    between: 'dentro do período',
    end: 'fim do período',
    previous: 'escolha anterior',
    note: 'com nota',
  },
  en: {
    calendar: 'Calendar',
    prev: 'Previous',
    next: 'Next',
    day: 'D MMMM',
    today: 'today',
    start: 'start of period',
    between: 'within the period',
    end: 'end of period',
    previous: 'earlier choice',
    note: 'with a note',
  },
};

/** What a screen reader calls the parts of a calendar. */
export const useCalendarTexts = () => TEXTS[useDateLocale().toLowerCase().startsWith('pt') ? 'pt' : 'en'];

/** A day in full with its state, as in "1 April, start of period". */
export const dayLabel = (date: CalendarDateString, flags: CalendarStateFlags, texts: (typeof TEXTS)['en']): string =>
  [
    DesignSystemDate(date).format(texts.day),
    flags.isToday && texts.today,
    (flags.isStart || (flags.isSelected && flags.selectionType === 'range')) && texts.start,
    flags.isBetween && texts.between,
    flags.isEnd && texts.end,
    flags.isPrevious && texts.previous,
    flags.isNote && texts.note,
  ]
    .filter(Boolean)
    .join(', ');
