/*
 * Draws this icon as a stethoscope, not a person, filled and in outline.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/stethoscope-fill.svg';
import outline from '@phosphor-icons/core/assets/light/stethoscope-light.svg';

export const WomanDoctor1 = createIcon('WomanDoctor1', 24, { fill, outline });
