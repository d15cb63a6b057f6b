import { useTheme } from '@component-factory/base';
import { useMemo, useState } from 'react';
import { yearMonthRange } from '../dates/yearMonthRange.ts';

/** The month pager, or one of the lists that lead to another month. */
export type CalendarView = 'default' | 'year' | 'month';

type Options = { minDate?: Date; maxDate?: Date; onViewChange?: (view: CalendarView) => void };

/** Which view is shown, and what the lists offer: nothing unless the calendar has both limits. */
export const useViews = ({ minDate, maxDate, onViewChange }: Options) => {
  const locale = useTheme()?.locale.default;
  const years = useMemo(() => minDate && maxDate && yearMonthRange({ from: minDate, to: maxDate, locale }), [minDate, maxDate, locale]);
  const [view, setView] = useState<CalendarView>('default');
  return {
    view,
    years,
    show: (next: CalendarView) => {
      setView(next);
      onViewChange?.(next);
    },
  };
};
