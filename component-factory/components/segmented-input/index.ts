export { SegmentedInput, type SegmentedInputProps } from './SegmentedInput.tsx';
