import { createTranslation, toCatalogues } from '@component-factory/base/texts';
import { toMerged } from 'es-toolkit';
import { authenticatorBlock, authenticatorBlockQx } from './authenticatorBlock.ts';

export const resources = toCatalogues({ authenticatorBlock: toMerged(authenticatorBlock, authenticatorBlockQx) });

export const i18nQx = createTranslation(resources);
