import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/device-tablet-fill.svg';
import outline from '@phosphor-icons/core/assets/light/device-tablet-light.svg';

export const Tablet = createIcon('Tablet', 24, { fill, outline });
