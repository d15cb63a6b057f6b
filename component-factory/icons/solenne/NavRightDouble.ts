import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-double-right-bold.svg';

export const NavRightDouble = createIcon('NavRightDouble', 24, { fill });
