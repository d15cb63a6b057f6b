/*
 * Shows three date pickers: a single day, a period opened by a button and closed with Confirm, and
 * a range with two calendars. Each keeps its selection in its own state and hands it to a
 * DatePicker, whose children reach the popup through its context.
 */
import { DesignSystemDate, View } from '@component-factory/base';
import { Button, type CalendarSelection, DatePicker, InputField, useDatePickerContext } from '@component-factory/components';
import { useState } from 'react';

const COLUMN = { flexDirection: 'column', gap: 12 } as const;

/**
 * Taken once when the module loads, so the limits and the current date agree across all pickers
 * and don't move while the page stays open.
 */
const today = DesignSystemDate();
const MIN = today.subtract(180, 'day').f();
const MAX = today.add(1, 'year').f();

/**
 * Empty places in the selection are dropped. No dates give an empty string, a start alone gives
 * "05/03/2026", and a full range gives "05/03/2026 - 09/03/2026".
 */
const write = (selection: CalendarSelection) =>
  selection.flatMap((date) => (date ? [DesignSystemDate(date).format('DD/MM/YYYY')] : [])).join(' - ');

const OneDay = () => {
  const [selection, setSelection] = useState<CalendarSelection>([]);
  return (
    <DatePicker min={MIN} max={MAX} currentDate={today.f()} selection={selection} onSelect={setSelection}>
      <InputField label="One day" value={write(selection)} endElement={<DatePicker.InputFieldEndElement />} />
      <DatePicker.Popup>
        <DatePicker.Calendar />
      </DatePicker.Popup>
    </DatePicker>
  );
};

const Opener = ({ label }: { label: string }) => {
  // The hook reads the context of the DatePicker above it. Period renders that DatePicker itself
  // and so stands outside it, which is why the button is a component of its own.
  const { setPopupVisible } = useDatePickerContext();
  return (
    <Button appearance="outline" onPress={() => setPopupVisible(true)}>
      {label}
    </Button>
  );
};

const Period = () => {
  // Place 0 holds the start and place 1 the end, so Confirm stays disabled until the end is
  // chosen. The latest day here is today, not MAX.
  const [selection, setSelection] = useState<CalendarSelection>([]);
  return (
    <DatePicker
      min={MIN}
      max={today.f()}
      currentDate={today.f()}
      selection={selection}
      onSelect={setSelection}
      selectionType="range"
      calendarType="range"
    >
      <Opener label={write(selection) || 'A period'} />
      <DatePicker.Popup
        renderBottomContent={({ setPopupVisible }) => (
          <Button fullWidth size="large" disabled={!selection[1]} onPress={() => setPopupVisible(false)}>
            Confirm
          </Button>
        )}
      >
        <DatePicker.Calendar />
      </DatePicker.Popup>
    </DatePicker>
  );
};

const TwoMonths = () => {
  const [selection, setSelection] = useState<CalendarSelection>([]);
  return (
    <DatePicker min={MIN} max={MAX} currentDate={today.f()} selection={selection} onSelect={setSelection} selectionType="range">
      <InputField label="Two months" value={write(selection)} endElement={<DatePicker.InputFieldEndElement />} />
      <DatePicker.Popup>
        <DatePicker.Calendar />
        <DatePicker.Calendar />
      </DatePicker.Popup>
    </DatePicker>
  );
};

export const Page = () => (
  <View sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%' }} styles={{ ...COLUMN, gap: 32, padding: 12 }}>
    <OneDay />
    <Period />
    <TwoMonths />
  </View>
);
