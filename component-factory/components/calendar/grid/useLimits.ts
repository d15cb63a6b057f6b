import { useSyncedState } from '@component-factory/base';
import { toCalendarDay } from '@component-factory/base/dates';

type Limits = { minDate?: Date; maxDate?: Date };

/** A calendar's first and last day. They stay the same objects all day, though the owner may give the current moment. */
export const useLimits = ({ minDate, maxDate }: Limits): Limits =>
  useSyncedState({ minDate: minDate && toCalendarDay(minDate), maxDate: maxDate && toCalendarDay(maxDate) })[0];
