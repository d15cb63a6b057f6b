/*
 * Pairs Phosphor's filled steering wheel with its light outline as one two-form icon.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/steering-wheel-fill.svg';
import outline from '@phosphor-icons/core/assets/light/steering-wheel-light.svg';

export const Wheel = createIcon('Wheel', 24, { fill, outline });
