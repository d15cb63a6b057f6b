import { inAurelle } from '@component-factory/components/testing';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { interfaceInitialState } from '@vantor/core/state';
import { shared18n } from '@vantor/core/texts';
import { createInstance } from 'i18next';
import { type ReactNode, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { nestraInitialState } from '#state/NestraState.ts';
import { nestraI18nTvq } from '#texts/index.ts';
import {
  CalendarHorizontalViews,
  type CalendarHorizontalViewsProps,
  DatePickerInputBlock,
  type DatePickerInputBlockProps,
} from './index.ts';

/** The last day of May. The Monday after it is a holiday. */
const FRIDAY = new Date(2024, 4, 31, 10);
const nestra = { ...nestraInitialState, bankHolidays: [{ date: '2024-06-03T00:00:00Z' }] };
const store = configureStore({ reducer: () => ({ appState: { nestra, interface: interfaceInitialState } }) });

const i18n = createInstance({ lng: 'en', resources: { en: { translation: { shared: shared18n.en, nestra: nestraI18nTvq.en } } } });
const wrapper = ({ children }: { children?: ReactNode }) => (
  <GestureHandlerRootView>
    <I18nextProvider i18n={i18n}>
      <Provider store={store}>{inAurelle({ children })}</Provider>
    </I18nextProvider>
  </GestureHandlerRootView>
);

beforeAll(() => i18n.init());
beforeEach(() => jest.useFakeTimers({ now: FRIDAY }));
afterEach(() => jest.useRealTimers());

const untilLoaded = () => act(() => jest.advanceTimersByTimeAsync(1000));
const find = (id: string) => screen.getByTestId(`nestra-calendar-view-${id}`);
const press = (...ids: string[]) => ids.reduce((before, id) => before.then(() => fireEvent.press(find(id))), Promise.resolve());
const monthShown = () => within(find('default-header-chip')).getByText(/./).props.children as string;
const isSelected = (day: string) => (find(`default-days-${day}`).props.accessibilityState as { selected: boolean }).selected;

const drawCalendar = async (props: Partial<CalendarHorizontalViewsProps> = {}) => {
  const told = jest.fn<void, [Date]>();
  const range = { minDate: '01/05/2024', maxDate: '31/10/2025' };
  await render(<CalendarHorizontalViews {...range} disableDatesFn={() => false} onDateChange={told} {...props} />, { wrapper });
  await untilLoaded();
  return told;
};

test.each<[string, Partial<CalendarHorizontalViewsProps>, string, boolean[]]>([
  ['tomorrow', {}, 'June 2024', [true, true]],
  ['the chosen day', { selection: '20-05-2024' }, 'May 2024', [false, true]],
  ['the first day that there is', { minDate: '01/07/2024' }, 'July 2024', [false, true]],
  ['the only month', { minDate: '30/06/2024', maxDate: '01/06/2024' }, 'June 2024', [false, false]],
])('a calendar opens on the month of %s, and its arrows end with the range', async (_, props, title, arrows) => {
  await drawCalendar(props);
  expect(monthShown()).toBe(title);
  const isEnabled = (way: string) => !(find(`default-header-${way}`).props.accessibilityState as { disabled: boolean }).disabled;
  expect(['prev', 'next'].map(isEnabled)).toEqual(arrows);
});

test('another year and month are chosen from the month on screen, within the range', async () => {
  await drawCalendar({ selection: '20-05-2024' });
  await press('default-header-next', 'default-header-chip', 'year-chips-2025');
  screen.getByText('Select the month');
  await press('month-chips-dec'); // after the last month
  await press('month-header-year', 'year-header-month', 'month-chips-feb');
  expect(monthShown()).toBe('February 2025');
  await press('default-header-prev');
  expect(monthShown()).toBe('January 2025');
});

test('a day that is pressed again stays marked, and is told', async () => {
  const told = await drawCalendar();
  await press('default-days-15-06-2024');
  await press('default-days-15-06-2024');
  expect(isSelected('15-06-2024')).toBe(true);
  expect(told.mock.calls.flat().map((day) => day.toISOString())).toEqual(Array(2).fill('2024-06-15T00:00:00.000Z'));
});

const DateField = ({ activeDate, ...props }: Partial<DatePickerInputBlockProps>) => {
  const [date, setDate] = useState(activeDate);
  return (
    <DatePickerInputBlock
      infoInput={{ type: 'inputField', label: 'Start on' }}
      disableDates={{ disableDatesBefore: true, disableWeekends: true, disableHolidays: true }}
      lastDateOfGivenYear={2}
      {...props}
      activeDate={date}
      updateDate={setDate}
    />
  );
};
/** The calendar hides the field from screen readers. */
const fieldLabel = () => screen.getByTestId('nestra-input-calendar', { includeHiddenElements: true }).props.accessibilityLabel as string;
const open = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await untilLoaded();
};

test('a date field is a button that tells its date; its calendar knows the bank’s holidays', async () => {
  const confirmed = jest.fn();
  await render(<DateField onPressConfirm={confirmed} />, { wrapper });
  await open('Start on');
  for (const day of ['01', '03']) await press(`default-days-${day}-06-2024`); // a Saturday and the holiday
  expect(fieldLabel()).toBe('Start on');

  await press('default-days-04-06-2024');
  expect(fieldLabel()).toBe('Start on, June 4, 2024');
  expect(confirmed).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('nestra-button-calendar'));
  expect(confirmed).toHaveBeenCalledTimes(1);
});

test('a date that has passed can be kept, and no other past one chosen', async () => {
  const expiredDate = new Date('2024-03-20T00:00:00Z');
  await render(<DateField activeDate={expiredDate} expiredDate={expiredDate} infoInput={{ type: 'inputTextBlock' }} />, { wrapper });
  await open('Select the date, March 20, 2024');
  await press('default-days-21-03-2024');
  expect(fieldLabel()).toBe('Select the date, March 20, 2024');
  expect(isSelected('20-03-2024')).toBe(true);
});
