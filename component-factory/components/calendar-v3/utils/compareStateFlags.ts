/*
 * Compares the flags of two days one by one, so that separate objects with equal values count as
 * alike.
 */
import type { CalendarStateFlags } from '../types.ts';

/**
 * The type check refuses a name that is no flag, but doesn't ask for completeness: a flag left out
 * here can change without being noticed.
 */
const FLAGS = [
  'isSelected',
  'isStart',
  'isBetween',
  'isPrevious',
  'isEnd',
  'isDisabled',
  'isHidden',
  'isNote',
  'isToday',
  'isRangeTarget',
  'isRangeStart',
  'selectionType',
] as const satisfies readonly (keyof CalendarStateFlags)[];

/** Whether two days look different. */
export const compareStateFlags = (one?: CalendarStateFlags, other?: CalendarStateFlags): boolean =>
  FLAGS.some((flag) => one?.[flag] !== other?.[flag]);
