import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/device-mobile-light.svg';

export const Mobile = createIcon('Mobile', 24, { outline });
