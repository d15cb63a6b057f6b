export { DMMSagas } from './DMMSagas.ts';
