import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/first-aid-light.svg';

export const Cross = createIcon('Cross', 24, { outline });
