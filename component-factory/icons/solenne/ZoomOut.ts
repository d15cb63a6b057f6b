/*
 * Wraps Phosphor's light magnifying glass with minus as an outline-only icon.
 */
import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/magnifying-glass-minus-light.svg';

export const ZoomOut = createIcon('ZoomOut', 24, { outline });
