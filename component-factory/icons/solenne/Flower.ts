import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/flower-light.svg';

export const Flower = createIcon('Flower', 24, { outline });
