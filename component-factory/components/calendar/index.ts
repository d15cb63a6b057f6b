export { Calendar } from './Calendar.ts';
export type { HorizontalHandle } from './horizontal/Horizontal.tsx';
export type { DateRange } from './types.ts';
export type { ShortPeriodHandle } from './variants/ShortPeriod.tsx';
export type { VerticalHandle } from './variants/Vertical.tsx';
