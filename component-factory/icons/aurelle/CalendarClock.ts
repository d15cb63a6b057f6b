import { createIcon } from '@component-factory/base/icon';
import calendarBlank from '@phosphor-icons/core/assets/light/calendar-blank-light.svg';
import clock from '@phosphor-icons/core/assets/bold/clock-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const CalendarClock = createIcon('CalendarClock', 24, { outline: calendarBlank + scaled(clock, 0.42, 12, 14.4) });
