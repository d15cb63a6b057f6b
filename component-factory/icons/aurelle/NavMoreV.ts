import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/dots-three-vertical-bold.svg';
import outline from '@phosphor-icons/core/assets/light/dots-three-vertical-light.svg';

export const NavMoreV = createIcon('NavMoreV', 24, { fill, outline });
