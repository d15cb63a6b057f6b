import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/heart-fill.svg';
import outline from '@phosphor-icons/core/assets/light/heart-light.svg';

export const Heart = createIcon('Heart', 24, { fill, outline });
