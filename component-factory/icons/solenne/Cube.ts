import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cube-light.svg';

export const Cube = createIcon('Cube', 24, { outline });
