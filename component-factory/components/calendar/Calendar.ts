import { BaseCalendar } from './BaseCalendar.tsx';
import { Horizontal } from './horizontal/Horizontal.tsx';
import { ShortPeriod } from './variants/ShortPeriod.tsx';
import { Slots } from './variants/Slots.tsx';
import { TimePeriod } from './variants/TimePeriod.tsx';
import { Vertical } from './variants/Vertical.tsx';

/** Calendars whose days are dates. Their owner holds what is chosen. */
export const Calendar = { BaseCalendar, Horizontal, ShortPeriod, Slots, TimePeriod, Vertical };
