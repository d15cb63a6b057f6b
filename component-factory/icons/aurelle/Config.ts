import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/gear-fill.svg';
import outline from '@phosphor-icons/core/assets/light/gear-light.svg';

export const Config = createIcon('Config', 24, { fill, outline });
