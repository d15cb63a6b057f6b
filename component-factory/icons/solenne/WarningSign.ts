import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/warning-fill.svg';

export const WarningSign = createIcon('WarningSign', 24, { fill });
