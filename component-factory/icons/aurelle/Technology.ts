import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/laptop-fill.svg';
import outline from '@phosphor-icons/core/assets/light/laptop-light.svg';

export const Technology = createIcon('Technology', 24, { fill, outline });
