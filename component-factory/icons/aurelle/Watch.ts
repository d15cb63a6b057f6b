import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/watch-fill.svg';
import outline from '@phosphor-icons/core/assets/light/watch-light.svg';

export const Watch = createIcon('Watch', 24, { fill, outline });
