import { createTranslation, toCatalogues } from '@component-factory/base/texts';
import { authenticatorBlock } from './authenticatorBlock.ts';

export const resourcesTvq = toCatalogues({ authenticatorBlock });

export const i18nTvq = createTranslation(resourcesTvq);
