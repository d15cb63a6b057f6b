import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/arrow-circle-right-fill.svg';

export const CircleArrowRight = createIcon('CircleArrowRight', 24, { fill });
