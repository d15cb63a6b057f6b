import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/minus-light.svg';

export const LMinus = createIcon('LMinus', 24, { outline });
