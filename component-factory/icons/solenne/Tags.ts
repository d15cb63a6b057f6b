import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/tag-light.svg';

export const Tags = createIcon('Tags', 24, { outline });
