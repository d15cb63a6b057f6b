// For logic that also runs without a phone; the helpers that need one are offered by the package's root.
export { delay as sleep } from 'es-toolkit';
export { addZeroIfSingleDigit } from './addZeroIfSingleDigit.ts';
export { getUTCDate, isDateBeforeToday, isSameDate } from './calendarDays.ts';
export { isRecord } from './isRecord.ts';
