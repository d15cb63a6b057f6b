import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-up-light.svg';

export const ArrowUp = createIcon('ArrowUp', 24, { outline });
