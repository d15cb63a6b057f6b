import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/fork-knife-fill.svg';
import outline from '@phosphor-icons/core/assets/light/fork-knife-light.svg';

export const Restaurant = createIcon('Restaurant', 24, { fill, outline });
