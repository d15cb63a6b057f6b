import { assertDefined, useThemeComponents } from '@component-factory/base';

export const useCalendarTheme = () => {
  const { calendarV3 } = useThemeComponents();
  assertDefined(calendarV3, 'The calendarV3 theme');
  return calendarV3;
};
