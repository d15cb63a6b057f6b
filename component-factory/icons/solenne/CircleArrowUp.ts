import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/arrow-circle-up-fill.svg';

export const CircleArrowUp = createIcon('CircleArrowUp', 24, { fill });
