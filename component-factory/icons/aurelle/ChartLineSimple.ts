import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/trend-up-light.svg';

export const ChartLineSimple = createIcon('ChartLineSimple', 24, { outline });
