/*
 * Lays out the row above the calendars: an arrow at each side and a title between them. The title
 * adapts to the number of calendars, and the arrows take their limits and actions from the shared
 * value. Whether there is a row at all depends on the calendar type and on how a popup was
 * composed.
 */
import { Box, type DesignDate, DesignSystemDate, Text } from '@component-factory/base';
import { Fragment, type ReactNode } from 'react';
import { CalendarV3 } from '#calendar-v3/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';
import { ViewSelection } from './ViewSelection.tsx';

const { CalendarNavigation } = CalendarV3.components;

/** The month of each calendar, above it. */
const MonthNames = () => {
  const { instances, getCalendarSource } = useDatePickerContext();
  return instances.map(({ offset }, index) => (
    // oxlint-disable-next-line react/no-array-index-key -- a calendar is known by its place
    <Fragment key={index}>
      {index > 0 && <Box styles={{ flex: 2 }} />}
      <Box styles={{ flex: 1, justifyContent: 'center' }}>
        <Text numberOfLines={1} styles={{ textAlign: 'center' }}>
          {DesignSystemDate(getCalendarSource(offset)).format('MMMM YYYY')}
        </Text>
      </Box>
    </Fragment>
  ));
};

export type NavigationControlProps = {
  renderTitle?: (shown: { currentDate: DesignDate }) => ReactNode;
  children?: ReactNode;
};

/** A title between the arrows, and calendars beneath. */
export const NavigationControl = ({ renderTitle, children }: NavigationControlProps) => {
  const { calendarType, renderMode, view, navigation, currentDate, instances } = useDatePickerContext();
  // Arrows step through months, so they show in the day view only. Both take the same share of the
  // width, which keeps the title in the middle.
  const arrow = (type: 'prev' | 'next') => (
    <CalendarNavigation
      type={type}
      isVisible={view === 'day'}
      isDisabled={!navigation[type].isAllowed}
      onPress={navigation[type].fn}
      styles={{ flex: 1, justifyContent: type === 'prev' ? 'flex-start' : 'flex-end' }}
    />
  );
  // The owner's title comes first. Several calendars get a name each, while one gets chips that
  // lead to other months and years.
  const drawTitle = () => {
    if (renderTitle) return renderTitle({ currentDate });
    return instances.length > 1 ? <MonthNames /> : <ViewSelection />;
  };
  // A range has the row only in headless mode. Elsewhere its scrolling list already names each
  // month, and renderMode stays undefined until a popup sets it.
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      {(calendarType === 'single' || renderMode === 'headless') && (
        <Box styles={{ width: '100%', justifyContent: 'space-between', alignItems: 'center', marginBottom: 16 }}>
          {arrow('prev')}
          {drawTitle()}
          {arrow('next')}
        </Box>
      )}
      {children}
    </Box>
  );
};
NavigationControl.displayName = 'DatePicker.NavigationControl';
