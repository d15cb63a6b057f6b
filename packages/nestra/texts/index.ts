export { nestraI18nQx } from './nestraI18nQx.ts';
export { nestraI18nTvq } from './nestraI18nTvq.ts';
