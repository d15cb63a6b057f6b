import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/plus-circle-fill.svg';

export const CirclePlus = createIcon('CirclePlus', 24, { fill });
