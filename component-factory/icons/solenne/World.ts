/*
 * Pairs Phosphor's simple globe in its filled form with the same light outline.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/globe-simple-fill.svg';
import outline from '@phosphor-icons/core/assets/light/globe-simple-light.svg';

export const World = createIcon('World', 24, { fill, outline });
