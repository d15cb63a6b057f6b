import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/arrow-circle-left-fill.svg';

export const CircleArrowLeft = createIcon('CircleArrowLeft', 24, { fill });
