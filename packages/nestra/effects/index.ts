export { NestraSagas } from './NestraSagas.ts';
