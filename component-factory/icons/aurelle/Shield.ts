import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shield-fill.svg';
import outline from '@phosphor-icons/core/assets/light/shield-light.svg';

export const Shield = createIcon('Shield', 24, { fill, outline });
