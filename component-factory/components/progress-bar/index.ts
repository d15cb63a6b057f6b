export { ProgressBar } from './ProgressBar.tsx';
export { SegmentedProgressBar } from './SegmentedProgressBar.tsx';
export type { ProgressBarHandle, ProgressBarProps, SegmentedProgressBarHandle, SegmentedProgressBarProps } from './types.ts';
