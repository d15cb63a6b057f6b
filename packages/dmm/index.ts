export { DMMSagas } from './effects/index.ts';
export { DMMService } from './service/index.ts';
export { DMMActions, DMMReducer, type DmmRootState } from './state/index.ts';
export { dmmI18nQx, dmmI18nTvq } from './texts/index.ts';
