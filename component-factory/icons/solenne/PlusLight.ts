import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/light/plus-light.svg';

export const PlusLight = createIcon('PlusLight', 24, { fill });
