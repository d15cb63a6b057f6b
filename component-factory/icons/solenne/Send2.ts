import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/paper-plane-tilt-fill.svg';

export const Send2 = createIcon('Send2', 24, { fill });
