import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/coins-fill.svg';

export const Gold = createIcon('Gold', 24, { fill });
