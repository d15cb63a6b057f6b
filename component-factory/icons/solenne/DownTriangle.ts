import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/caret-down-fill.svg';

export const DownTriangle = createIcon('DownTriangle', 24, { fill });
