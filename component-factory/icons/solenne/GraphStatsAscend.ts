import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/trend-up-light.svg';

export const GraphStatsAscend = createIcon('GraphStatsAscend', 24, { outline });
