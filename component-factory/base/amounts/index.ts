export { readAmount, WRITTEN_AMOUNT } from './readAmount.ts';
