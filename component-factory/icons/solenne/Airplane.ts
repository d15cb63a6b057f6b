import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/airplane-light.svg';

export const Airplane = createIcon('Airplane', 24, { outline });
