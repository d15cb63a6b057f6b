import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/seal-check-light.svg';

export const Check2 = createIcon('Check2', 24, { outline });
