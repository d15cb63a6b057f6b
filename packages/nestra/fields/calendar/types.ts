import type { DesignDate } from '@component-factory/base';

export type CalendarView = 'day' | 'month' | 'year';

/** What the calendar's views share. All months are known by their first day. */
export type CalendarViewProps = {
  /** The month shown. */
  month: DesignDate;
  firstMonth: DesignDate;
  lastMonth: DesignDate;
  onMonthChange: (month: DesignDate) => void;
  onViewChange: (view: CalendarView) => void;
};
