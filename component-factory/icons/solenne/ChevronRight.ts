import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-right-bold.svg';
import outline from '@phosphor-icons/core/assets/light/caret-right-light.svg';

export const ChevronRight = createIcon('ChevronRight', 24, { fill, outline });
