import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/medal-fill.svg';

export const Expert = createIcon('Expert', 24, { fill });
