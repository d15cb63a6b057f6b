import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/house-simple-light.svg';

export const House1 = createIcon('House1', 24, { outline });
