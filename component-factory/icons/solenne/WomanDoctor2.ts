/*
 * Draws this icon as a first-aid kit, not a person, filled and outlined.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/first-aid-kit-fill.svg';
import outline from '@phosphor-icons/core/assets/light/first-aid-kit-light.svg';

export const WomanDoctor2 = createIcon('WomanDoctor2', 24, { fill, outline });
