import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-down-light.svg';

export const ArrowDown = createIcon('ArrowDown', 24, { outline });
