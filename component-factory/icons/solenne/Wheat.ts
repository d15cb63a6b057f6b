import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/grains-fill.svg';
import outline from '@phosphor-icons/core/assets/light/grains-light.svg';

export const Wheat = createIcon('Wheat', 24, { fill, outline });
