import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/x-circle-fill.svg';

export const CircleCancel = createIcon('CircleCancel', 24, { fill });
