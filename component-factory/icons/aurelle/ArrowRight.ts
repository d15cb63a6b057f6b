import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-right-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-right-light.svg';

export const ArrowRight = createIcon('ArrowRight', 24, { fill, outline });
