import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/clock-light.svg';

export const Clock = createIcon('Clock', 24, { outline });
