export { useSplitSx } from './useSplitSx.ts';
