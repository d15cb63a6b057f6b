import { type FlatListHandle, getUniqueMonth, useHandler } from '@component-factory/base';
import { useLayoutEffect } from 'react';
import type { CalendarSelection, CalendarSource } from '../types.ts';

/** The place of the selection's month among calendars that each show one; -1 when it isn't there. */
export const findSelection = (data: readonly CalendarSource[], [start]: CalendarSelection): number =>
  start ? data.findIndex(([date]) => date && getUniqueMonth(date) === getUniqueMonth(start)) : -1;

type ScrollToSelection = {
  enabled: boolean;
  data: readonly CalendarSource[];
  selection: CalendarSelection;
  scrollToIndex: FlatListHandle['scrollToIndex'];
};

/** Shows the selection's month before the first paint, and again when the answer is called. */
export const useScrollToSelection = ({ enabled, data, selection, scrollToIndex }: ScrollToSelection): (() => void) => {
  const scroll = useHandler(() => {
    const index = enabled ? findSelection(data, selection) : -1;
    if (index >= 0) scrollToIndex({ index, animated: false });
  });
  useLayoutEffect(scroll, [scroll]);
  return scroll;
};
