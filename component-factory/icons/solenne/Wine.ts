/*
 * Pairs Phosphor's filled wine glass with its light outline in one icon.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/wine-fill.svg';
import outline from '@phosphor-icons/core/assets/light/wine-light.svg';

export const Wine = createIcon('Wine', 24, { fill, outline });
