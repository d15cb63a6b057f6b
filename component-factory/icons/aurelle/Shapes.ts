import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shapes-fill.svg';
import outline from '@phosphor-icons/core/assets/light/shapes-light.svg';

export const Shapes = createIcon('Shapes', 24, { fill, outline });
