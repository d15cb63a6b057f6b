import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/lock-simple-open-fill.svg';
import outline from '@phosphor-icons/core/assets/light/lock-simple-open-light.svg';

export const Unlock = createIcon('Unlock', 24, { fill, outline });
