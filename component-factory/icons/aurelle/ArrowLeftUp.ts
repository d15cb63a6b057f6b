import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-up-left-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-up-left-light.svg';

export const ArrowLeftUp = createIcon('ArrowLeftUp', 24, { fill, outline });
