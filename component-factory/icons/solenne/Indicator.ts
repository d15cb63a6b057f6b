import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/gauge-fill.svg';

export const Indicator = createIcon('Indicator', 24, { fill });
