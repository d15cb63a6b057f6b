import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/trend-down-light.svg';

export const GraphStatsDescent = createIcon('GraphStatsDescent', 24, { outline });
