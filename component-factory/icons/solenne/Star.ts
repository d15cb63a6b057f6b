import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/star-light.svg';

export const Star = createIcon('Star', 24, { outline });
