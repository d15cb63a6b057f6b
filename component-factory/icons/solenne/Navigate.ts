import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/navigation-arrow-light.svg';

export const Navigate = createIcon('Navigate', 24, { outline });
