import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-pie-light.svg';

export const Pie1 = createIcon('Pie1', 24, { outline });
