import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/trend-up-light.svg';

export const EuroIncrease = createIcon('EuroIncrease', 24, { outline });
