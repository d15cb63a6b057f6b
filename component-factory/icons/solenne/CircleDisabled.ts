import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/prohibit-inset-fill.svg';

export const CircleDisabled = createIcon('CircleDisabled', 24, { fill });
