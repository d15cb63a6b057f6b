/*
 * Draws this icon with Phosphor's champagne artwork, filled and in light outline.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/champagne-fill.svg';
import outline from '@phosphor-icons/core/assets/light/champagne-light.svg';

export const WineGlassnbottle = createIcon('WineGlassnbottle', 24, { fill, outline });
