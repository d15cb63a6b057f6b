import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/phone-fill.svg';
import outline from '@phosphor-icons/core/assets/light/phone-light.svg';

export const Phone = createIcon('Phone', 24, { fill, outline });
