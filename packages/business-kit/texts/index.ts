export type { resourcesTvq } from './i18nTvq.ts';
