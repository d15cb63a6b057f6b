import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-down-left-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-down-left-light.svg';

export const ArrowLeftDown = createIcon('ArrowLeftDown', 24, { fill, outline });
