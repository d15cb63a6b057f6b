import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/airplane-fill.svg';
import outline from '@phosphor-icons/core/assets/light/airplane-light.svg';

export const Travel = createIcon('Travel', 24, { fill, outline });
