import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/paw-print-fill.svg';
import outline from '@phosphor-icons/core/assets/light/paw-print-light.svg';

export const Pets = createIcon('Pets', 24, { fill, outline });
