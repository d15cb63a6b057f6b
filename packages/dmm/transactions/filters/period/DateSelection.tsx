import { Box, type ElementSizeKey, SAFE_AREA, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Calendar, NavDown } from '@component-factory/icons/aurelle';
import { Calendar as CalendarQx, ChevronDown } from '@component-factory/icons/solenne';
import {
  CalendarRangeSelection,
  type DateRange,
  DebounceButton,
  Drawer,
  type DrawerHandle,
  isAfterDate,
  useDatesText,
  useMonthShort,
  withMultiApp,
} from '@vantor/core/screen-kit';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import type { FiltersDraft } from '../draft.ts';
import { PeriodField, type PeriodFieldIcons } from './PeriodField.tsx';
import { toPeriodDates, toRange } from './toPeriodDates.ts';

interface DateSelectionProps {
  title: string;
  buttonLabel: string;
  /** The first and the last day that can be chosen. */
  rangeStartDate: Date;
  rangeEndDate: Date;
  dates: FiltersDraft['dates'];
  setDates: (dates: FiltersDraft['dates']) => void;
}

interface Look extends PeriodFieldIcons {
  titleAppearance: TypographyAppearance;
  subtitleAppearance: TypographyAppearance;
  buttonSize: ElementSizeKey;
  /** What the drawer's other parts take of the screen's height. */
  heightAroundCalendar: number;
}

/** Says in words what is chosen so far. */
const useRangeText = ({ from, to }: DateRange = {}) => {
  const { t } = useTranslation();
  const { toDateText } = useDatesText();
  const { toMonthShort } = useMonthShort();
  if (from && to) return toDateText(from, to, true, ' - ');
  if (from) return `${from.getUTCDate()} ${toMonthShort(from)} ${from.getUTCFullYear()}`;
  return to ? '' : t('DMM.filter.period.subtitle');
};

const DateSelectionCore = ({ title, buttonLabel, rangeStartDate, rangeEndDate, dates, setDates, ...look }: DateSelectionProps & Look) => {
  const drawer = useRef<DrawerHandle>(null);
  const { height } = useScreenDimensions();
  const [chosen, setChosen] = useState<DateRange>();
  const selection = chosen ?? toRange(dates);
  const subtitle = useRangeText(selection);

  const isOutside = useCallback(
    (day: Date) => isAfterDate(day) || day < rangeStartDate || day > rangeEndDate,
    [rangeStartDate, rangeEndDate],
  );
  const open = () => {
    Keyboard.dismiss();
    drawer.current?.show();
  };
  const confirm = () => {
    drawer.current?.hide();
    if (chosen) setDates(toPeriodDates(chosen));
  };
  return (
    <>
      <PeriodField dates={dates} calendarIcon={look.calendarIcon} selectorIcon={look.selectorIcon} onPress={open} />
      <Drawer ref={drawer} dialog={{ label: title }} onCloseEnd={() => setChosen(undefined)}>
        <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4', pb: 's6' }}>
          <Typography appearance={look.titleAppearance}>{title}</Typography>
          <Typography appearance={look.subtitleAppearance}>{subtitle}</Typography>
          <CalendarRangeSelection
            selection={selection}
            minDate={rangeStartDate}
            maxDate={rangeEndDate}
            disableDatesFn={isOutside}
            availableHeight={height - SAFE_AREA - look.heightAroundCalendar}
            onRangeChange={setChosen}
          />
          <DebounceButton fixedWidth size={look.buttonSize} disabled={!selection} onPress={confirm}>
            {buttonLabel}
          </DebounceButton>
        </Box>
      </Drawer>
    </>
  );
};

const DateSelectionTvq = (props: DateSelectionProps) => (
  <DateSelectionCore
    {...props}
    calendarIcon={{ source: Calendar.Outline, size: 'small' }}
    selectorIcon={{ source: NavDown.Outline, size: 'xxSmall' }}
    titleAppearance="body-200-04"
    subtitleAppearance="body-100-02"
    buttonSize={BUTTON_SIZE}
    heightAroundCalendar={256}
  />
);
const DateSelectionQx = (props: DateSelectionProps) => (
  <DateSelectionCore
    {...props}
    calendarIcon={{ source: CalendarQx.Outline, size: 'xSmall' }}
    selectorIcon={{ source: ChevronDown.Fill, size: 'xxxSmall' }}
    titleAppearance="subtitle-200-01"
    subtitleAppearance="body-100-01"
    buttonSize="large"
    heightAroundCalendar={250}
  />
);

/** A period, chosen in a calendar that comes up from below. */
export const DateSelection = withMultiApp({ tvq: DateSelectionTvq, qx: DateSelectionQx });
