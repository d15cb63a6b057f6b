import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/clock-fill.svg';
import outline from '@phosphor-icons/core/assets/light/clock-light.svg';

export const Clock = createIcon('Clock', 24, { fill, outline });
