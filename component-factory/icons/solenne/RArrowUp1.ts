import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-circle-up-light.svg';

export const RArrowUp1 = createIcon('RArrowUp1', 24, { outline });
