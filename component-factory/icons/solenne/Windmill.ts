/*
 * Pairs Phosphor's filled windmill with its light outline in one two-form icon.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/windmill-fill.svg';
import outline from '@phosphor-icons/core/assets/light/windmill-light.svg';

export const Windmill = createIcon('Windmill', 24, { fill, outline });
