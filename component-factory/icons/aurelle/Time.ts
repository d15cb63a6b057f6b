import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/timer-fill.svg';
import outline from '@phosphor-icons/core/assets/light/timer-light.svg';

export const Time = createIcon('Time', 24, { fill, outline });
