import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/caret-up-fill.svg';

export const UpTriangle = createIcon('UpTriangle', 24, { fill });
