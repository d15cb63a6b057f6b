import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/timer-light.svg';

export const Time = createIcon('Time', 24, { outline });
