import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/list-bold.svg';
import outline from '@phosphor-icons/core/assets/light/list-light.svg';

export const NavMenu = createIcon('NavMenu', 24, { fill, outline });
