import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/plant-fill.svg';

export const Beginner = createIcon('Beginner', 24, { fill });
