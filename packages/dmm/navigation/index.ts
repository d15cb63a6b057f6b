export { DMMPaths } from './DMMPaths.ts';
