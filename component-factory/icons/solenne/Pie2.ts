import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-donut-light.svg';

export const Pie2 = createIcon('Pie2', 24, { outline });
