import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-line-up-light.svg';

export const GraphStats = createIcon('GraphStats', 24, { outline });
