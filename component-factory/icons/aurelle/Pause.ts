import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/pause-fill.svg';
import outline from '@phosphor-icons/core/assets/light/pause-light.svg';

export const Pause = createIcon('Pause', 24, { fill, outline });
