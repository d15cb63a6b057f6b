import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/light/minus-light.svg';

export const MinusLight = createIcon('MinusLight', 24, { fill });
