export { dmmI18nQx } from './dmmI18nQx.ts';
export { dmmI18nTvq } from './dmmI18nTvq.ts';
