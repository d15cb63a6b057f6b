import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/chart-pie-slice-fill.svg';
import outline from '@phosphor-icons/core/assets/light/chart-pie-slice-light.svg';

export const ChartPie02 = createIcon('ChartPie02', 24, { fill, outline });
