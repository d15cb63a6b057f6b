export type { VirtualizedListHandle, VirtualizedListProps } from './types.ts';
export { VirtualizedList } from './VirtualizedList.tsx';
