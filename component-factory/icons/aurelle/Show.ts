import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/eye-fill.svg';
import outline from '@phosphor-icons/core/assets/light/eye-light.svg';

export const Show = createIcon('Show', 24, { fill, outline });
