export { DMMActions } from './actions.ts';
export type { DmmRootState } from './DmmRootState.ts';
export { DMMState } from './DMMState.ts';
export { DMMReducer } from './reducer.ts';
