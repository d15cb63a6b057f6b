import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/list-light.svg';

export const LMobileHamburger = createIcon('LMobileHamburger', 24, { outline });
