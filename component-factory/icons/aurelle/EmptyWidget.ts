import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/placeholder-fill.svg';
import outline from '@phosphor-icons/core/assets/light/placeholder-light.svg';

export const EmptyWidget = createIcon('EmptyWidget', 24, { fill, outline });
