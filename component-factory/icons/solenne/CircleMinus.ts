import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/minus-circle-fill.svg';

export const CircleMinus = createIcon('CircleMinus', 24, { fill });
