import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-down-right-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-down-right-light.svg';

export const ArrowRightDown = createIcon('ArrowRightDown', 24, { fill, outline });
