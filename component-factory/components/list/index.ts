export { List } from './List.tsx';
export { overlay } from './overlay.ts';
export type * from './types.ts';
