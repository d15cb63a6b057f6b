import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-up-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-up-light.svg';

export const ArrowUp = createIcon('ArrowUp', 24, { fill, outline });
