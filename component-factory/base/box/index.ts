export { Box, BoxBase } from './Box.tsx';
export type { BoxHandle, BoxLayout, BoxMeasurement } from './BoxHandle.ts';
export { ScrollBox } from './ScrollBox.tsx';
export type { BoxProps, BoxScroll } from './types.ts';
export { useBoxMeasurements } from './useBoxMeasurements.ts';
export { useScrollTo } from './useScrollTo.ts';
export { withScrollValues } from './withScrollValues.ts';
