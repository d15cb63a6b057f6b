export { Company } from './Company.ts';
export { Environment } from './Environment.ts';
export { NativeAppFlow } from './NativeAppFlow.ts';
