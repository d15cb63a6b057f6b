import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/light/x-light.svg';

export const MultiplyLight = createIcon('MultiplyLight', 24, { fill });
