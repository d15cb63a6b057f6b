export { DMMSagas } from './effects/index.ts';
export { DmmFlow } from './navigation/DmmFlow.tsx';
export { dmmOperationKeys, dmmOperations, DMMService } from './service/index.ts';
export { DMMActions, DMMReducer, type DmmRootState } from './state/index.ts';
