/*
 * Draws this icon with Phosphor's bird, filled and in light outline.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bird-fill.svg';
import outline from '@phosphor-icons/core/assets/light/bird-light.svg';

export const Wings = createIcon('Wings', 24, { fill, outline });
