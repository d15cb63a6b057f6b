import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/infinity-light.svg';

export const Infinite = createIcon('Infinite', 24, { outline });
