export { CalendarV3 } from './CalendarV3.ts';
export type * from './types.ts';
