import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/device-mobile-fill.svg';
import outline from '@phosphor-icons/core/assets/light/device-mobile-light.svg';

export const MobilePhone = createIcon('MobilePhone', 24, { fill, outline });
