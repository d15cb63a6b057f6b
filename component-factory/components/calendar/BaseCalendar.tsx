/*
 * Picks a calendar by its mode and hands the props on unchanged.
 */
import { Horizontal, type HorizontalProps } from './horizontal/Horizontal.tsx';
import { ShortPeriod, type ShortPeriodProps } from './variants/ShortPeriod.tsx';
import { Slots, type SlotsProps } from './variants/Slots.tsx';
import { TimePeriod, type TimePeriodProps } from './variants/TimePeriod.tsx';
import { Vertical, type VerticalProps } from './variants/Vertical.tsx';

/**
 * Each mode is tied to the props of its own calendar. Only the horizontal one may leave the mode
 * out, so a missing mode is enough to tell which props came.
 */
export type BaseCalendarProps =
  | { mode: 'vertical'; calendar: VerticalProps }
  | { mode: 'shortPeriod'; calendar: ShortPeriodProps }
  | { mode: 'timePeriod'; calendar: TimePeriodProps }
  | { mode: 'slots'; calendar: SlotsProps }
  | { mode?: 'horizontal'; calendar: HorizontalProps };

/** The calendar of a mode. */
export const BaseCalendar = ({ mode, calendar }: BaseCalendarProps) => {
  // Mode and calendar are taken from the union together in the parameter list, which lets
  // TypeScript narrow the props in each case.
  switch (mode) {
    case 'vertical':
      return <Vertical {...calendar} />;
    case 'shortPeriod':
      return <ShortPeriod {...calendar} />;
    case 'timePeriod':
      return <TimePeriod {...calendar} />;
    case 'slots':
      return <Slots {...calendar} />;
    // Reached by 'horizontal' and by a missing mode.
    default:
      return <Horizontal {...calendar} />;
  }
};
