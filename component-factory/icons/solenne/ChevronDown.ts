import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-down-bold.svg';
import outline from '@phosphor-icons/core/assets/light/caret-down-light.svg';

export const ChevronDown = createIcon('ChevronDown', 24, { fill, outline });
