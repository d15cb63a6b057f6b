import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/chart-pie-slice-fill.svg';

export const PieChart = createIcon('PieChart', 24, { fill });
