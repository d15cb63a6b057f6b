/*
 * Passes Phosphor's light cross through a scaling step before making an outline-only icon.
 */
import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/x-light.svg';
import { scaled } from '#artwork/transform.ts';

export const X = createIcon('X', 24, { outline: scaled(outline, 1.2, 9.4, 9.4) });
