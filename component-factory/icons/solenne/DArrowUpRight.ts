import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-up-right-light.svg';

export const DArrowUpRight = createIcon('DArrowUpRight', 24, { outline });
