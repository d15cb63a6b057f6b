import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/money-fill.svg';
import outline from '@phosphor-icons/core/assets/light/money-light.svg';

export const Money = createIcon('Money', 24, { fill, outline });
