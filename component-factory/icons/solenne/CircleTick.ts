import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/check-circle-fill.svg';

export const CircleTick = createIcon('CircleTick', 24, { fill });
