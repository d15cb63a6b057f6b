export { DMMSagas } from './effects/index.ts';
export { DmmFlow } from './navigation/DmmFlow.tsx';
export { DMMPaths } from './navigation/DMMPaths.ts';
export { dmmUiElements } from './navigation/dmmUiElements.ts';
export { DmmOfflineModal } from './setup/leaving/DmmOfflineModal.tsx';
export { dmmOperationKeys, dmmOperations, DMMService } from './service/index.ts';
export { DMMActions, DMMReducer, type DmmRootState } from './state/index.ts';
export { dmmI18nQx, dmmI18nTvq } from './texts/index.ts';
