import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bone-fill.svg';

export const PorkMeat = createIcon('PorkMeat', 24, { fill });
