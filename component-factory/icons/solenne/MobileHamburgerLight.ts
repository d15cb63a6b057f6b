import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/light/list-light.svg';

export const MobileHamburgerLight = createIcon('MobileHamburgerLight', 24, { fill });
