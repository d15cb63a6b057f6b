export { useControlStatus } from './useControlStatus.ts';
