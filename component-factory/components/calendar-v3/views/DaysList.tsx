/*
 * Draws a list of calendars to scroll through, one for each source. What the months have in common
 * travels as extraData to a fixed render function, while the theme gives the sizes of the visible
 * part and of one item. The list opens on the selection's month if that is asked for and found,
 * and otherwise at the given index.
 */
import { Box, FlatList, type FlatListHandle, type FlatListItem } from '@component-factory/base';
import { type ReactNode, type Ref, useMemo } from 'react';
import { CalendarContainer } from '../components/CalendarContainer.tsx';
import { useCalendarTheme } from '../components/useCalendarTheme.ts';
import { findSelection } from '../hooks/useScrollToSelection.ts';
import type { CalendarSelection, CalendarSource } from '../types.ts';
import { Days, type DaysProps } from './Days.tsx';

/**
 * As many rows as a month can need: 31 days after six blanks fill 37 cells, which is more than
 * five weeks. Giving each month this many keeps the items equally high.
 */
const WEEKS = 6;

type RenderHeader = (source: CalendarSource, index: number) => ReactNode;
type Shared = Omit<DaysProps, 'source' | 'minRows'>;
type MonthProps = FlatListItem<CalendarSource, Shared & { renderCalendarHeader?: RenderHeader }>;

/**
 * Takes the header's function out of the shared props, because it is used here and the rest goes
 * on to Days.
 */
const Month = ({ item: source, index, extraData: { renderCalendarHeader, ...days } }: MonthProps) => {
  // The header is as high as a day cell, which is why it counts as one more row below.
  const { dayCell, yRowGap } = useCalendarTheme().calendarMatrixSizes;
  return (
    // A period's band reaches over the last column, which would let the list be moved sideways.
    <CalendarContainer rows={renderCalendarHeader ? WEEKS + 1 : WEEKS} styles={{ gap: yRowGap, overflow: 'hidden' }}>
      {renderCalendarHeader && (
        <Box styles={{ height: dayCell, width: '100%', alignItems: 'center', justifyContent: 'center' }}>
          {renderCalendarHeader(source, index)}
        </Box>
      )}
      <Days {...days} source={source} minRows={WEEKS} />
    </CalendarContainer>
  );
};

export type DaysListProps = Shared & {
  /** A calendar each. */
  data: readonly CalendarSource[];
  /**
   * Besides marking days, it decides where the list opens when shouldScrollToSelection is set.
   */
  selection: CalendarSelection;
  /** Rows of days in sight. */
  minRows?: number;
  /**
   * Takes the place of the height that follows from minRows.
   */
  height?: number;
  renderCalendarHeader?: RenderHeader;
  /** Opens on the selection's month. */
  shouldScrollToSelection?: boolean;
  /** Where it opens else. */
  initialIndex?: number;
  /** How far past that calendar's start. */
  initialOffset?: number;
  snapToItem?: boolean;
  horizontal?: boolean;
  showScrollbar?: boolean;
  onScroll?: (offset: number) => void;
  onIndexChange?: (index: number) => void;
  ref?: Ref<FlatListHandle>;
};

/**
 * The index keeps equal sources apart: 15-03-2024 at places 0 and 2 gives 0-15-03-2024 and
 * 2-15-03-2024.
 */
const keyOf = (source: CalendarSource, index: number) => [index, ...source].join('-');
/**
 * Stands outside the component so that the list gets the same function at each drawing.
 */
const drawMonth = (month: MonthProps) => <Month {...month} />;

/** Months to scroll through. */
export const DaysList = ({
  data,
  stateFn,
  selection,
  selectionType,
  onPress,
  onLongPress,
  onPointerEnter,
  testIdFn,
  renderCalendarHeader,
  minRows,
  height,
  shouldScrollToSelection = false,
  initialIndex = 0,
  snapToItem = false,
  horizontal = false,
  ...list
}: DaysListProps) => {
  const { getCalendarSizeFn } = useCalendarTheme();
  // The size of the part in sight, which may be fewer rows than one month has.
  const { x, y } = getCalendarSizeFn({ rows: minRows });
  // The size of one whole item, header included, from which the list estimates its length.
  const month = getCalendarSizeFn({ rows: renderCalendarHeader ? WEEKS + 1 : WEEKS });
  // -1 when not asked for or not found. The choice below tests for a negative number, since 0 is a
  // real place, the first calendar.
  const selectedIndex = shouldScrollToSelection ? findSelection(data, selection) : -1;
  // The object changes only when one of its parts does, so an owner should keep its callbacks
  // stable too; one written inline makes a new object at each drawing.
  const shared = useMemo(
    () => ({ stateFn, selection, selectionType, onPress, onLongPress, onPointerEnter, testIdFn, renderCalendarHeader }),
    [stateFn, selection, selectionType, onPress, onLongPress, onPointerEnter, testIdFn, renderCalendarHeader],
  );
  return (
    <CalendarContainer rows={minRows} styles={{ alignItems: 'center' }}>
      <FlatList
        {...list}
        data={data}
        renderItem={drawMonth}
        keyExtractor={keyOf}
        extraData={shared}
        estimatedItemSize={horizontal ? month.x : month.y}
        initialIndex={selectedIndex < 0 ? initialIndex : selectedIndex}
        horizontal={horizontal}
        width={x}
        stretch={!horizontal}
        height={height ?? y}
        {...(snapToItem && { snapToAlignment: 'start', snapToInterval: y })}
      />
    </CalendarContainer>
  );
};
