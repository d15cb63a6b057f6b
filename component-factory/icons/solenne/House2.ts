import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/house-line-light.svg';

export const House2 = createIcon('House2', 24, { outline });
