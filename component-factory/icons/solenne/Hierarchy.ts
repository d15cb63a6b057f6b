import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/tree-structure-light.svg';

export const Hierarchy = createIcon('Hierarchy', 24, { outline });
