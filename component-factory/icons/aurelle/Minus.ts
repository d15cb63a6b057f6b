import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/minus-bold.svg';
import outline from '@phosphor-icons/core/assets/light/minus-light.svg';

export const Minus = createIcon('Minus', 24, { fill, outline });
