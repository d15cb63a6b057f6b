export { _createDays, createDays } from './createDays.ts';
export { _createMonth, createMonth } from './createMonth.ts';
export { _createWeek, createWeek, createWeeks } from './createWeek.ts';
export { revealUndefined } from './revealUndefined.ts';
