import { toMerged } from 'es-toolkit';
import { authenticatorBlock, authenticatorBlockQx } from './authenticatorBlock.ts';
import { createTranslation } from './createTranslation.ts';
import { toCatalogues } from './toCatalogues.ts';

export const resources = toCatalogues({ authenticatorBlock: toMerged(authenticatorBlock, authenticatorBlockQx) });

export const i18nQx = createTranslation(resources);
