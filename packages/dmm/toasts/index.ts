export { useRetryToast } from './useRetryToast.ts';
