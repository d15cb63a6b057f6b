import { DateFormats, formatDate, getNextWorkDayDate, MathAnimation } from './index.ts';

const { DD_MM_AAAA_DETAILS, DD_MMM_AAAA, DD_MMM_AAAA_HH_mm, DD_MMMM_AAAA_HH_mm, DAY_MONTH } = DateFormats;

test.each<[string, DateFormats, string | Date | undefined, string | undefined, string]>([
  ['a day', DD_MM_AAAA_DETAILS, '2024-02-01T00:00:00.0000000Z', undefined, '01/02/2024'],
  ['a day that a service elsewhere wrote', DD_MM_AAAA_DETAILS, '2024-02-01T00:00:00+01:00', undefined, '01/02/2024'],
  ['the same day, written by the phone', DD_MMM_AAAA, new Date(2024, 1, 1, 23, 30), 'pt-PT', '01 fev 2024'],
  ['a moment', DD_MMM_AAAA_HH_mm, new Date(2024, 1, 1, 9, 5), undefined, '01 fev 2024, 09:05'],
  ['a moment in full', DD_MMMM_AAAA_HH_mm, new Date(2024, 1, 1, 9, 5), 'en-GB', '01 February 2024, 09:05'],
  ['a day of the year', DAY_MONTH, '2024-02-01', 'pt', '1 de fevereiro'],
  ['an empty text', DD_MM_AAAA_DETAILS, '', undefined, ''],
  ['no date', DD_MM_AAAA_DETAILS, undefined, undefined, ''],
  ['an unreadable date', DD_MM_AAAA_DETAILS, 'soon', undefined, ''],
])('%s is written', (_, format, date, locale, text) => expect(formatDate(format, date, locale)).toBe(text));

test.each([
  ['2024-12-24', '2024-12-24'],
  ['2024-12-25', '2024-12-27'],
  ['2024-12-28', '2024-12-30'],
])('from %s on, the bank works on %s', (date, workDay) => {
  const holidays = [new Date('2024-12-25'), '2024-12-26T00:00:00Z'];
  expect(getNextWorkDayDate(date, holidays)).toEqual(new Date(workDay));
});

test('a curve leads from its start to its end, drawn towards its control value', () => {
  expect([0, 0.5, 1].map((progress) => MathAnimation.calcBezierQuad(progress, 100, 20, 0))).toEqual([100, 35, 0]);
});
