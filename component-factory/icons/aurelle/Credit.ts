import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/coins-light.svg';

export const Credit = createIcon('Credit', 24, { outline });
