import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-circle-down-light.svg';

export const RArrowDown1 = createIcon('RArrowDown1', 24, { outline });
