import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/lock-simple-light.svg';

export const Lock = createIcon('Lock', 24, { outline });
