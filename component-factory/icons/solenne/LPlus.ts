import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/plus-light.svg';

export const LPlus = createIcon('LPlus', 24, { outline });
