import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/arrow-circle-down-fill.svg';

export const CircleArrowDown = createIcon('CircleArrowDown', 24, { fill });
