export { SecurityValidation } from './SecurityValidation.tsx';
