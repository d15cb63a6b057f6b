import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/fork-knife-fill.svg';

export const Cutlery = createIcon('Cutlery', 24, { fill });
