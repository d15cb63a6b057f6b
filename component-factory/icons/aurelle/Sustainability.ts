import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/leaf-light.svg';

export const Sustainability = createIcon('Sustainability', 24, { outline });
