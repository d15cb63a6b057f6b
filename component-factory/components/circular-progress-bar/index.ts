export { CircularProgressBar } from './CircularProgressBar.tsx';
export type * from './types.ts';
