import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/tag-light.svg';

export const Tag = createIcon('Tag', 24, { outline });
