import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-down-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-down-light.svg';

export const ArrowDown = createIcon('ArrowDown', 24, { fill, outline });
