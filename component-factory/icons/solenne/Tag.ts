import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/tag-fill.svg';

export const Tag = createIcon('Tag', 24, { fill });
