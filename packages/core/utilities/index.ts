export { delay as sleep } from 'es-toolkit';
export { addZeroIfSingleDigit } from './addZeroIfSingleDigit.ts';
export { getUTCDate, isDateBeforeToday, isSameDate } from './calendarDays.ts';
export { convertCurrencyToValue } from './convertCurrencyToValue.ts';
export { formatAccountNumber } from './formatAccountNumber.ts';
export { given } from './given.ts';
export { isRecord } from './isRecord.ts';
export { endLaunch } from './launch.ts';
