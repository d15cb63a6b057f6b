import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/x-bold.svg';
import outline from '@phosphor-icons/core/assets/light/x-light.svg';

export const NavClose = createIcon('NavClose', 24, { fill, outline });
