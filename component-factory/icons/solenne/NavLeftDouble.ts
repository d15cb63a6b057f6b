import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-double-left-bold.svg';

export const NavLeftDouble = createIcon('NavLeftDouble', 24, { fill });
