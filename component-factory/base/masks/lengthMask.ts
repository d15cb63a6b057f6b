/*
 * Builds a mask that leaves text as it is and limits its length.
 */
import type { LengthMask, Mask } from './types.ts';

const itself = (text: string) => text;

/** Takes any text of at most so many characters. */
export const lengthMask = ({ characters }: Omit<LengthMask, 'mask'>): Mask => ({
  read: (value) => String(value ?? '').slice(0, characters),
  display: itself,
  unmasked: itself,
  typed: itself,
  strip: itself,
  change(_content, { before, typed, after }) {
    // With 5 characters, 'ab' before and 'd' after, room is 2: 'xyz' goes in as 'xy'.
    const room = Math.max(characters - before.length - after.length, 0);
    return before + typed.slice(0, room) + after;
  },
  settle: itself,
});
