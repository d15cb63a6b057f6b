import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { readConsent } from './readConsent.ts';

const { Active, Inactive, Loading } = DmmOpenBankingAccountStatus;
const HOUR = 3_600_000;
const NOW = new Date(2024, 4, 15, 12); // a Wednesday

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test.each([
  ['ended', Active, -1, { isExpired: true, endDay: undefined }],
  ['was withdrawn', Inactive, 2000, { isExpired: true, endDay: undefined }],
  ['ends within hours', Active, 5, { isExpired: false, endDay: 'today' }],
  ['ends after a day', Active, 30, { isExpired: false, endDay: 'tomorrow' }],
  ['ends after two days', Active, 36, { isExpired: false, endDay: 'friday' }],
  ['ends in a week', Active, 7 * 24, { isExpired: false, endDay: 'wednesday' }],
  ['holds longer', Active, 8 * 24, { isExpired: false, endDay: undefined }],
  ['has no end', Active, undefined, { isExpired: false, endDay: undefined }],
  ['is being renewed', Loading, -1, { isLoading: true }],
])('a consent that %s', (_, status, hours, expected) => {
  const expirationDateTimeUtc = hours === undefined ? undefined : new Date(NOW.getTime() + hours * HOUR).toISOString();
  expect(readConsent({ status, expirationDateTimeUtc })).toMatchObject(expected);
});

test('late in the evening, 35 hours reach to the day after tomorrow', () => {
  jest.setSystemTime(new Date(2024, 4, 15, 22));
  const expirationDateTimeUtc = new Date(2024, 4, 17, 9).toISOString();
  expect(readConsent({ status: Active, expirationDateTimeUtc }).endDay).toBe('friday');
});
