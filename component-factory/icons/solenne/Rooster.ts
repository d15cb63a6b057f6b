import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/bird-light.svg';

export const Rooster = createIcon('Rooster', 24, { outline });
