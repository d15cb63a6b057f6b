import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/umbrella-fill.svg';
import outline from '@phosphor-icons/core/assets/light/umbrella-light.svg';

export const Umbrella = createIcon('Umbrella', 24, { fill, outline });
