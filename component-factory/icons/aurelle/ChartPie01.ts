import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-pie-light.svg';

export const ChartPie01 = createIcon('ChartPie01', 24, { outline });
