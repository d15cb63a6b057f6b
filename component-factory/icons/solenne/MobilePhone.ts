import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/device-mobile-fill.svg';

export const MobilePhone = createIcon('MobilePhone', 24, { fill });
