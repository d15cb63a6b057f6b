export { List } from './List.tsx';
export { overlay } from './overlay.ts';
export { RowDivider } from './RowDivider.tsx';
export type * from './types.ts';
