import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/plus-bold.svg';
import outline from '@phosphor-icons/core/assets/light/plus-light.svg';

export const Plus = createIcon('Plus', 24, { fill, outline });
