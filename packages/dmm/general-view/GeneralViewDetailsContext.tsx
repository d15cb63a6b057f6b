import { type ComponentRef, createContext, type ReactNode, use, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { GeneralViewDetailsContextValue } from '#components/general-view-details/GeneralViewDetailsContextValue.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';

/** Stands for no chosen day. */
export const NO_DAY = '-1';
const NO_MONTH = -1;

type DetailPath = typeof DMMPaths.DMM_GENERAL_VIEW_DETAIL_RECEIVED | typeof DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS;

const DetailsContext = createContext({} as GeneralViewDetailsContextValue);

/** What the nearest detail page's header, calendar and list share. */
export const useGeneralViewDetailsContext = () => use(DetailsContext);

export const GeneralViewDetailsContextProvider = ({ children }: { children?: ReactNode }) => {
  const { selectedDay = NO_DAY } = useRouteDMM<DetailPath>().params ?? {};
  const parentRef = useRef<ComponentRef<typeof View>>(null);
  const scrollY = useSharedValue(0);
  const [title, setTitle] = useState('');
  const [isOpenHeaderSettings, setIsOpenHeaderSettings] = useState(false);
  const [daySelected, setDaySelected] = useState(selectedDay);
  const [monthCalendar, setMonthCalendar] = useState(NO_MONTH);
  const value = useMemo(
    () => ({
      scrollY,
      title,
      setTitle,
      parentRef,
      isOpenHeaderSettings,
      setIsOpenHeaderSettings,
      daySelected,
      setDaySelected,
      monthCalendar,
      setMonthCalendar,
    }),
    [scrollY, title, isOpenHeaderSettings, daySelected, monthCalendar],
  );
  return (
    <DetailsContext value={value}>
      <View ref={parentRef} style={styles.page}>
        {children}
      </View>
    </DetailsContext>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
