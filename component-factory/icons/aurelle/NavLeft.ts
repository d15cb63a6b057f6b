import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-left-bold.svg';
import outline from '@phosphor-icons/core/assets/light/caret-left-light.svg';

export const NavLeft = createIcon('NavLeft', 24, { fill, outline });
