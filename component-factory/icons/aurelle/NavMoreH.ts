import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/dots-three-bold.svg';
import outline from '@phosphor-icons/core/assets/light/dots-three-light.svg';

export const NavMoreH = createIcon('NavMoreH', 24, { fill, outline });
