import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/minus-circle-light.svg';

export const RMinus = createIcon('RMinus', 24, { outline });
