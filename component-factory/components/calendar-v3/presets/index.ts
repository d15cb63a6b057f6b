export { selection } from './selection.ts';
export { stateFn } from './stateFn.ts';
