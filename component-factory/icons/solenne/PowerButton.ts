import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/power-light.svg';

export const PowerButton = createIcon('PowerButton', 24, { outline });
