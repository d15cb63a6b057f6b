import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-u-up-right-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-u-up-right-light.svg';

export const ReturnRight = createIcon('ReturnRight', 24, { fill, outline });
