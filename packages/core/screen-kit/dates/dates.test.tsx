/*
 * Runs the date hooks against the real shared texts and checks the words they produce in
 * Portuguese and English.
 */
import { renderHook } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { shared18n } from '#texts/index.ts';
import { useDateSeparator, useDatesText, useMonthLong, useMonthShort } from './index.ts';

afterEach(() => jest.useRealTimers());

/**
 * Each call builds its own i18n instance with a single language and waits for it before drawing,
 * so the texts are there on the first draw and languages don't mix.
 */
const draw = async (lng: 'pt' | 'en') => {
  const i18n = createInstance({ lng, resources: { [lng]: { translation: { shared: shared18n[lng] } } } });
  await i18n.init();
  const wrapper = ({ children }: { children?: ReactNode }) => <I18nextProvider i18n={i18n}>{children}</I18nextProvider>;
  const useTexts = () => ({ ...useDateSeparator(), ...useDatesText(), ...useMonthLong(), ...useMonthShort() });
  return (await renderHook(useTexts, { wrapper })).result.current;
};

// Today is Wednesday, 15 May 2024. 7 May is 8 days ago and still gets its weekday, 6 May is 9 days
// ago and doesn't; a coming day has no name, and another year is written out.
test.each([
  ['2024-05-16T00:00:00Z', '16 mai '],
  ['2024-05-15T00:00:00.0000000Z', 'Hoje, 15 mai '],
  ['2024-05-14T00:00:00Z', 'Ontem, 14 mai '],
  ['2024-05-13T00:00:00Z', 'Seg, 13 mai '],
  ['2024-05-07T00:00:00Z', 'Ter, 07 mai '],
  ['2024-05-06T00:00:00Z', '06 mai '],
  ['2023-05-15T00:00:00Z', '15 mai 2023 '],
])('the day of %s is headed "%s", early and late', async (day, heading) => {
  const { dateSeparator } = await draw('pt');
  // The function was made before the clock is set, so it must read the time at each call. Half
  // past midnight and 23:30 have to give the same heading.
  for (const hour of [0, 23]) {
    jest.useFakeTimers({ now: new Date(2024, 4, 15, hour, 30) });
    expect(dateSeparator(day)).toBe(heading);
  }
});

test('a period names its years when it is asked to', async () => {
  const { toDateText } = await draw('en');
  const [december, january, february] = ['2023-12-25T00:00:00Z', '2024-01-24T00:00:00Z', '2024-02-24T00:00:00Z'] as const;
  expect(toDateText(january, february)).toBe('24 jan - 24 feb');
  expect(toDateText(january, february, true, ' • ')).toBe('24 jan • 24 feb 2024');
  // Within one year the year stands once at the end; across two years each date carries its own.
  expect(toDateText(december, january, true)).toBe('25 dec 2023 - 24 jan 2024');
  expect(toDateText(december, january, false, ' - ', true)).toBe('25 dec 2023 - 24 jan 2024');
});

test('only Portuguese writes months small, and only within a sentence', async () => {
  const [pt, en] = [await draw('pt'), await draw('en')];
  // Months count from 1 here, so 3 is March; the second argument asks for the form within a
  // sentence.
  expect([pt.toMonthLong(3), pt.toMonthLong(3, true), en.toMonthLong(3, true)]).toEqual(['Março', 'março', 'March']);
  expect(pt.toMonthShort('2024-12-01T00:00:00Z')).toBe('dez');
});
