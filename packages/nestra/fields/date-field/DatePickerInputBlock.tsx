import { Box, type ViewElement } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { CalendarHorizontalViews } from '#fields/calendar/CalendarHorizontalViews.tsx';
import { type CalendarBounds, useCalendarBounds } from '#fields/calendar/useCalendarBounds.ts';
import { toLocalDay } from '#fields/toLocalDay.ts';
import { DateButton } from './DateButton.tsx';
import { DatePickerInputField } from './DatePickerInputField.tsx';
import { DatePickerInputTextBlock } from './DatePickerInputTextBlock.tsx';

export type DatePickerInputBlockProps = CalendarBounds & {
  /** A field with a label, or only the date in large letters. */
  infoInput: { type: 'inputField' | 'inputTextBlock'; label?: string };
  activeDate?: string | Date;
  /** Told of every press on a day, with that day at 00:00 UTC. */
  updateDate: (day: Date) => void;
  onPressConfirm?: () => void;
};

const write = (date: string | Date) => toLocalDay(date).format('DD/MM/YYYY');

/** A date in words, for those who hear it. */
const useFullDate = () => {
  const { i18n } = useTranslation();
  return (date: string | Date) =>
    toLocalDay(date).toDate().toLocaleDateString(i18n.language, { day: 'numeric', month: 'long', year: 'numeric' });
};

/** The date field of the savings forms. It opens a calendar, and tells at once each day that is chosen there. */
export const DatePickerInputBlock = ({
  infoInput: { type, label },
  activeDate,
  updateDate,
  onPressConfirm,
  ...days
}: DatePickerInputBlockProps) => {
  const { t } = useTranslation();
  const toFullDate = useFullDate();
  const opener = useRef<ViewElement>(null);
  const drawer = useRef<DrawerHandle>(null);

  const bounds = useCalendarBounds(days);
  const title = t('nestra.datepicker.selectTheDate');
  const day = activeDate && write(activeDate);
  return (
    <>
      <DateButton
        ref={opener}
        label={[label ?? title, activeDate && toFullDate(activeDate)].filter(Boolean).join(', ')}
        onPress={() => drawer.current?.show()}
      >
        {type === 'inputTextBlock' ? <DatePickerInputTextBlock day={day} /> : <DatePickerInputField label={label} day={day} />}
      </DateButton>
      <Drawer ref={drawer} dialog={{ label: label ?? title, opener }}>
        <CalendarHorizontalViews selection={activeDate ? toLocalDay(activeDate).f() : undefined} {...bounds} onDateChange={updateDate} />
        <Box styles={{ width: '100%', justifyContent: 'center' }}>
          <Button
            testID="nestra-button-calendar"
            size="xLarge"
            fixedWidth
            onPress={() => {
              drawer.current?.hide();
              onPressConfirm?.();
            }}
          >
            {t('nestra.confirmButton')}
          </Button>
        </Box>
      </Drawer>
    </>
  );
};
