import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/trend-up-bold.svg';

export const RisingArrow = createIcon('RisingArrow', 24, { fill });
