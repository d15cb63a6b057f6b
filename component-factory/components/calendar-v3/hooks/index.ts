export { useCalendarState } from './useCalendarState.ts';
export { useCalendarStateFn } from './useCalendarStateFn.ts';
export { useCreateCalendarData, useCreateDays, useCreateMonth, useCreateWeek, useCreateWeeks } from './useCreateGrids.ts';
export { useScrollToSelection } from './useScrollToSelection.ts';
