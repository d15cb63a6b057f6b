import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/hand-waving-fill.svg';
import outline from '@phosphor-icons/core/assets/light/hand-waving-light.svg';

export const Welcome = createIcon('Welcome', 24, { fill, outline });
