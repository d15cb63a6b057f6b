import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/coffee-fill.svg';
import outline from '@phosphor-icons/core/assets/light/coffee-light.svg';

export const Coffee = createIcon('Coffee', 24, { fill, outline });
