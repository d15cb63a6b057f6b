import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-bar-light.svg';

export const Bar = createIcon('Bar', 24, { outline });
