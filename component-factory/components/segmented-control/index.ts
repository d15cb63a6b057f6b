export { mergeVariantsProps } from './mergeVariantsProps.ts';
export { SegmentedControl } from './SegmentedControl.tsx';
export { SegmentedControlItem } from './SegmentedControlItem.tsx';
export type { SegmentedControlOption, SegmentedControlProps } from './types.ts';
