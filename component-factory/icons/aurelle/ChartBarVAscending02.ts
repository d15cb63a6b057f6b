import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/chart-bar-fill.svg';
import outline from '@phosphor-icons/core/assets/light/chart-bar-light.svg';

export const ChartBarVAscending02 = createIcon('ChartBarVAscending02', 24, { fill, outline });
