import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shield-fill.svg';

export const Shied = createIcon('Shied', 24, { fill });
