import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bridge-fill.svg';

export const Infrastructure = createIcon('Infrastructure', 24, { fill });
