import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bus-fill.svg';
import outline from '@phosphor-icons/core/assets/light/bus-light.svg';

export const Transport = createIcon('Transport', 24, { fill, outline });
