import type { SharedGrid } from './SharedGrid.ts';

/** Keeps the page still under an item that is held. A phone sees to that by itself. */
export const useHeldPage = (_grid: SharedGrid): void => {};
