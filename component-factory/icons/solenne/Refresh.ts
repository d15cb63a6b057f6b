import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-clockwise-bold.svg';

export const Refresh = createIcon('Refresh', 24, { fill });
