import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shield-check-fill.svg';

export const ShieldCheckMark = createIcon('ShieldCheckMark', 24, { fill });
