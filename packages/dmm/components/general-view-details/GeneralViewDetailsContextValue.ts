import type { ComponentRef, Dispatch, RefObject, SetStateAction } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** What the header, the calendar and the list of a detail page of the general view share. */
export interface GeneralViewDetailsContextValue {
  /** Of the page's list, in points. */
  scrollY: SharedValue<number>;
  /** Of the header. */
  title: string;
  setTitle: Dispatch<SetStateAction<string>>;
  /** The view that holds the page. */
  parentRef: RefObject<ComponentRef<typeof View> | null>;
  /** The header offers the page's settings. */
  isOpenHeaderSettings: boolean;
  setIsOpenHeaderSettings: Dispatch<SetStateAction<boolean>>;
  /** An ISO text, "-1" for none. */
  daySelected: string;
  setDaySelected: Dispatch<SetStateAction<string>>;
  /** 1 to 12, -1 until the customer moves the calendar. */
  monthCalendar: number;
  setMonthCalendar: Dispatch<SetStateAction<number>>;
}
