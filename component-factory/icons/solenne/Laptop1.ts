import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/laptop-light.svg';

export const Laptop1 = createIcon('Laptop1', 24, { outline });
