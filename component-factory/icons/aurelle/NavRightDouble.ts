import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/caret-double-right-light.svg';

export const NavRightDouble = createIcon('NavRightDouble', 24, { outline });
