/*
 * Draws this icon with Phosphor's dog, filled and in light outline.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/dog-fill.svg';
import outline from '@phosphor-icons/core/assets/light/dog-light.svg';

export const Wolf = createIcon('Wolf', 24, { fill, outline });
