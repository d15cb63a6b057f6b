import { authenticatorBlock } from './authenticatorBlock.ts';
import { createTranslation } from './createTranslation.ts';
import { toCatalogues } from './toCatalogues.ts';

export const resourcesTvq = toCatalogues({ authenticatorBlock });

export const i18nTvq = createTranslation(resourcesTvq);
