import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-line-light.svg';

export const ChartLine = createIcon('ChartLine', 24, { outline });
