import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/play-fill.svg';
import outline from '@phosphor-icons/core/assets/light/play-light.svg';

export const Play = createIcon('Play', 24, { fill, outline });
