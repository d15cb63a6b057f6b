import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-left-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-left-light.svg';

export const ArrowLeft = createIcon('ArrowLeft', 24, { fill, outline });
