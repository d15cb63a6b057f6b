import { DesignSystemDate } from '#dates/DesignSystemDate.ts';
import type { DateMask, Mask } from './types.ts';

const digitsOf = (text: string) => text.replaceAll(/\D/g, '');
const LEAP_YEAR = 2024;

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
    read: (value) => digitsOf(value instanceof Date ? DesignSystemDate(value).format(pattern) : String(value ?? '')).slice(0, slots.length),
    display,
    unmasked: display,
    typed: (content) =>
      content.length === slots.length && isPossible(content)
        ? new Date(part(content, 'Y') ?? LEAP_YEAR, (part(content, 'M') ?? 1) - 1, part(content, 'D') ?? 1)
        : undefined,
    strip: digitsOf,
    change(_content, { before, typed, after }) {
      const digits = digitsOf(typed);
      const content = before + digits + after;
      if (!typed) return content;
      // While digits are missing in the middle, those behind them stand in the wrong places.
      const isAligned = !after || content.length === slots.length;
      return digits && content.length <= slots.length && (!isAligned || isPossible(content)) ? content : undefined;
    },
    settle: (content) => content,
  };
}
