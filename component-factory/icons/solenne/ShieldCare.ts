import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shield-plus-fill.svg';

export const ShieldCare = createIcon('ShieldCare', 24, { fill });
