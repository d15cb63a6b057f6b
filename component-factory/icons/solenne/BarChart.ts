import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/chart-bar-fill.svg';

export const BarChart = createIcon('BarChart', 24, { fill });
