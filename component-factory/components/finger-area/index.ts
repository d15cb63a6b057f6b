export { fingerSlop } from './fingerSlop.ts';
