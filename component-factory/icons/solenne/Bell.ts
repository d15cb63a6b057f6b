import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bell-fill.svg';

export const Bell = createIcon('Bell', 24, { fill });
