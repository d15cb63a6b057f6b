import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/check-light.svg';

export const Check = createIcon('Check', 24, { outline });
