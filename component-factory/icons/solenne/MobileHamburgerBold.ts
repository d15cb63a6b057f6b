import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/list-bold.svg';

export const MobileHamburgerBold = createIcon('MobileHamburgerBold', 24, { fill });
