import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-up-right-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-up-right-light.svg';

export const ArrowRightUp = createIcon('ArrowRightUp', 24, { fill, outline });
