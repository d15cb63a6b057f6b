import { Box, Platform, useScreenDimensions } from '@component-factory/base';
import { type CalendarSelectionUpdate, DatePicker, Typography } from '@component-factory/components';
import { Drawer, type DrawerHandle, withMultiApp } from '@vantor/core/screen-kit';
import { DebounceButton } from '@vantor/core/screen-kit/buttons';
import { CalendarRangeSelection, type DateRange, formatDateToDayMonthYear, parseToDate } from '@vantor/core/screen-kit/range-selection';
import { pretifyDatePickerDate } from '@vantor/core/utilities';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { getChoosableDays } from './dates.ts';
import { PeriodField } from './PeriodField.tsx';

interface HistoryDatePickerProps {
  range: DateRange;
  onChangeRange: (range: DateRange) => void;
  onPressShowResult: () => void;
}

/** Says what is chosen so far. */
const usePeriodText = ({ from, to }: DateRange) => {
  const { t } = useTranslation();
  if (!from) return t('chatbot.homePage.menu.history.filterScreen.datePickerSubtitle');
  return `${pretifyDatePickerDate(from.toISOString())} - ${pretifyDatePickerDate(to?.toISOString())}`;
};

/** What the drawer's other parts take of the screen's height. */
const AROUND_CALENDAR = 400;

const HistoryDatePickerTvq = ({ range, onChangeRange, onPressShowResult }: HistoryDatePickerProps) => {
  const { t } = useTranslation();
  const { height } = useScreenDimensions();
  const drawer = useRef<DrawerHandle>(null);
  const periodText = usePeriodText(range);
  const { first, last } = getChoosableDays();
  const title = t('chatbot.homePage.menu.history.pageTitle2');
  const confirm = () => {
    drawer.current?.hide();
    onPressShowResult();
  };
  return (
    <Box sx={{ m: 's7' }} styles={{ flexDirection: 'column' }}>
      <PeriodField range={range} onPress={() => drawer.current?.show()} />
      <Drawer ref={drawer} dialog={{ label: title }}>
        <Box sx={{ gap: 's4', pb: 's6' }} styles={{ flexDirection: 'column', alignItems: 'center' }}>
          <Typography appearance="body-200-04">{title}</Typography>
          <Typography appearance="body-100-02">{periodText}</Typography>
          <CalendarRangeSelection
            selection={range}
            minDate={first}
            maxDate={last}
            disableDatesFn={(day) => day < first || day > last}
            availableHeight={height - AROUND_CALENDAR}
            onRangeChange={onChangeRange}
          />
          <DebounceButton fixedWidth size="xLarge" disabled={!range.from} onPress={confirm}>
            {t('chatbot.homePage.menu.history.filterScreen.datePickerConfirm')}
          </DebounceButton>
        </Box>
      </Drawer>
    </Box>
  );
};

const toDay = (date?: Date) => date && formatDateToDayMonthYear(date);

const HistoryDatePickerQx = ({ range, onChangeRange, onPressShowResult }: HistoryDatePickerProps) => {
  const { t } = useTranslation();
  const periodText = usePeriodText(range);
  const { first, last } = getChoosableDays();
  const selection = [toDay(range.from), toDay(range.to)] as const;
  const select = (update: CalendarSelectionUpdate) => {
    const [from, to] = typeof update === 'function' ? update(selection) : update;
    onChangeRange({ from: from && parseToDate(from), to: to && parseToDate(to) });
  };
  return (
    <Box sx={{ mh: 's6', mv: 's7' }} styles={{ flexDirection: 'column' }}>
      <DatePicker
        min={formatDateToDayMonthYear(first)}
        max={formatDateToDayMonthYear(last)}
        currentDate={toDay(range.to ?? range.from)}
        selection={selection}
        selectionType="range"
        calendarType="range"
        onSelect={select}
      >
        <DatePicker.ContextHook>
          {({ setPopupVisible }) => <PeriodField range={range} onPress={() => setPopupVisible(true)} />}
        </DatePicker.ContextHook>
        <DatePicker.Popup
          renderTopContent={() => (
            <Box sx={{ pb: 's6', gap: 's2' }} styles={{ flexDirection: 'column' }}>
              <Typography appearance="subtitle-200-01">{t('chatbot.homePage.menu.history.filterScreen.datePickerLabel')}</Typography>
              <Typography appearance="body-100-01">{periodText}</Typography>
            </Box>
          )}
          renderBottomContent={({ setPopupVisible }) => (
            <Box sx={{ pt: 's6', pb: Platform.is('android') ? 50 : 0 }}>
              <DebounceButton
                fullWidth
                size="xLarge"
                disabled={!range.to}
                onPress={() => {
                  setPopupVisible(false);
                  onPressShowResult();
                }}
              >
                {t('chatbot.homePage.menu.history.filterScreen.datePickerConfirm')}
              </DebounceButton>
            </Box>
          )}
        >
          <DatePicker.Calendar />
        </DatePicker.Popup>
      </DatePicker>
    </Box>
  );
};

/** Chooses the first and the last day in a calendar. */
export const HistoryDatePicker = withMultiApp({ tvq: HistoryDatePickerTvq, qx: HistoryDatePickerQx });
