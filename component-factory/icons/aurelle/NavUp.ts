import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-up-bold.svg';
import outline from '@phosphor-icons/core/assets/light/caret-up-light.svg';

export const NavUp = createIcon('NavUp', 24, { fill, outline });
