import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/paper-plane-right-fill.svg';

export const Send = createIcon('Send', 24, { fill });
