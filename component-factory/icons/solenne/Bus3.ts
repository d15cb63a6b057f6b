import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/bus-light.svg';

export const Bus3 = createIcon('Bus3', 24, { outline });
