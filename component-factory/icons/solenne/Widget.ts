/*
 * Wraps Phosphor's light four-square drawing as an outline-only icon.
 */
import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/squares-four-light.svg';

export const Widget = createIcon('Widget', 24, { outline });
