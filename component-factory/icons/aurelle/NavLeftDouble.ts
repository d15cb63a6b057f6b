import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/caret-double-left-light.svg';

export const NavLeftDouble = createIcon('NavLeftDouble', 24, { outline });
