import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/crown-fill.svg';

export const Master = createIcon('Master', 24, { fill });
