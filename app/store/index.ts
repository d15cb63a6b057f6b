export { useReduxStore } from './useReduxStore.ts';
