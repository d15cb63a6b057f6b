import { DesignSystemDate } from '#dates/DesignSystemDate.ts';
import { toCalendarDay } from '#dates/toCalendarDay.ts';
import type { DateMask, Mask, MaskValue } from './types.ts';

const digitsOf = (text: string) => text.replaceAll(/\D/g, '');
const LEAP_YEAR = 2024;
const ISO = /^\d{4}-\d\d-\d\d(T.*)?$/;

const dayOf = (isoText: string) => {
  const day = toCalendarDay(isoText);
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());
};

/** A date's content is its digits in the order of the pattern. */
export function dateMask({ pattern }: Omit<DateMask, 'mask'>): Mask {
  const slots = pattern.replaceAll(/[^DMY]/g, '');

  const part = (content: string, letter: 'D' | 'M' | 'Y') => {
    const start = slots.indexOf(letter);
    const end = slots.lastIndexOf(letter) + 1;
    return start >= 0 && content.length >= end ? Number(content.slice(start, end)) : undefined;
  };
  /** Whether a day of the calendar can still come of it. */
  const isPossible = (content: string) => {
    const month = part(content, 'M') ?? 1;
    const day = part(content, 'D') ?? 1;
    const lastDay = new Date(part(content, 'Y') ?? LEAP_YEAR, month, 0).getDate();
    return month >= 1 && month <= 12 && day >= 1 && day <= lastDay;
  };

  /** A day or a month that ends after one digit begins with a 0. */
  const endPart = (content: string) => {
    const letter = slots.charAt(content.length);
    const start = slots.indexOf(letter);
    const isOpen = letter !== '' && letter !== 'Y' && content.length > start;
    return isOpen ? content.slice(0, start) + content.slice(start).padStart(slots.lastIndexOf(letter) + 1 - start, '0') : content;
  };
  /** The content with a text written behind it, where whatever is no digit or letter ends a part. */
  const write = (content: string, text: string) =>
    Array.from(text.trim()).reduce((written, key) => {
      if (/\d/.test(key)) return written + key;
      return /\p{L}/u.test(key) ? written : endPart(written);
    }, content);
  const read = (value: MaskValue): string => {
    if (value instanceof Date) return digitsOf(DesignSystemDate(value).format(pattern));
    const text = String(value ?? '').trim();
    return ISO.test(text) ? read(dayOf(text)) : write('', text).slice(0, slots.length);
  };

  const display = (content: string) => {
    let taken = 0;
    let shown = '';
    for (const letter of pattern) {
      if (taken === content.length) break;
      shown += slots.includes(letter) ? content.charAt(taken++) : letter;
    }
    return shown;
  };

  return {
    read,
    display,
    unmasked: display,
    typed: (content) =>
      content.length === slots.length && isPossible(content)
        ? new Date(part(content, 'Y') ?? LEAP_YEAR, (part(content, 'M') ?? 1) - 1, part(content, 'D') ?? 1)
        : undefined,
    strip: digitsOf,
    change(_content, { before, typed, after }) {
      if (!typed) return before + after;
      const content = (before || after ? write(before, typed) : read(typed)) + after;
      // While digits are missing in the middle, those behind them stand in the wrong places.
      const isAligned = !after || content.length === slots.length;
      return content.length <= slots.length && (!isAligned || isPossible(content)) ? content : undefined;
    },
    settle: (content) => content,
  };
}
