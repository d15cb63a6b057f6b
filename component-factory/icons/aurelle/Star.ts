import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/star-fill.svg';
import outline from '@phosphor-icons/core/assets/light/star-light.svg';

export const Star = createIcon('Star', 24, { fill, outline });
