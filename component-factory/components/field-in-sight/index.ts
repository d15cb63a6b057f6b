export { useFieldInSight } from './useFieldInSight.ts';
