import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-line-left-bold.svg';
import outline from '@phosphor-icons/core/assets/light/caret-line-left-light.svg';

export const NavLeftBeginning = createIcon('NavLeftBeginning', 24, { fill, outline });
