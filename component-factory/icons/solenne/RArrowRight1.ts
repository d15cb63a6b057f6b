import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-circle-right-light.svg';

export const RArrowRight1 = createIcon('RArrowRight1', 24, { outline });
