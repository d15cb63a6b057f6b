import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-down-bold.svg';
import outline from '@phosphor-icons/core/assets/light/caret-down-light.svg';

export const NavDown = createIcon('NavDown', 24, { fill, outline });
