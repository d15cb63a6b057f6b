export { DragHandle, useHeldItem } from './DragHandle.tsx';
export { DraggableGrid, type DraggableGridProps } from './DraggableGrid.tsx';
export type { ParentScrollView } from './ParentScrollView.ts';
export { useParentScrollView } from './useParentScrollView.ts';
